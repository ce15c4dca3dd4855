import { traitsOf } from "../settings/countries";
import { I18n, type TextKey } from "../text/I18n";

interface Gender {
  /** What the first profile sends. */
  id: number;
  /** The member's record contains this code from then on. */
  code: string;
  text: TextKey;
}

const everywhere: readonly Gender[] = [
  { id: 1, code: "MALE", text: "userRegistration.male" },
  { id: 2, code: "FEMALE", text: "userRegistration.female" },
];
const further: readonly Gender[] = [
  { id: 3, code: "GENDER_NEUTRAL", text: "userRegistration.gender_neutral" },
  { id: 4, code: "DO_NOT_DISCLOSURE", text: "userRegistration.disclosure" },
];

/** What members of a country can choose, by name. */
export const gendersIn = (country: string) =>
  [...everywhere, ...(traitsOf(country).hasMoreGenders ? further : [])].map(
    ({ id, code, text }) => ({ id, code, description: I18n.t(text) }),
  );
