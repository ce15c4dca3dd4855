import { brShippingAddressTrans, standardizeMobile } from "#/foundation/format/brazil";
import { gendersIn } from "#/foundation/member/genders";
import { characterNumberLimit } from "#/foundation/member/inputLimits";
import { getLocalUserType } from "#/foundation/member/profile";
import { rowTitleKey } from "#/foundation/member/profileRows";
import type { TradeDetail } from "#/foundation/member/trades";
import { traitsOf } from "#/foundation/settings/countries";
import type { ConsumerInfo } from "#/foundation/store/records";
import { dateFormat } from "#/foundation/text/dates";
import type { TextKey } from "#/foundation/text/I18n";

/** The rows that change by a dialog or wheels, by the field of the member's record that each shows. */
export type EditedField =
  | "name"
  | "firmName"
  | "gstNumber"
  | "gender"
  | "birthday"
  | "teamSize"
  | "toolsTotal";

/** All rows of the profile. */
export type ProfileField =
  | EditedField
  | "cellphone"
  | "email"
  | "tradeId"
  | "consumerTypeDes"
  | "shippingAddress";

const isCorporate = ({ consumerTypeDes }: ConsumerInfo) => consumerTypeDes === "Corporate User";

/** The member's rows, from top to bottom. `area` is the country that the login belongs to. */
export function fieldsOf(member: ConsumerInfo, area: string): ProfileField[] {
  const { findsCompanyByName, asksForNoBirthday } = traitsOf(member.country);
  const person: ProfileField[] = asksForNoBirthday ? ["gender"] : ["gender", "birthday"];
  const account: ProfileField[] = ["cellphone", "email", "tradeId", "consumerTypeDes"];
  switch (member.consumerTypeDes) {
    case "Private User":
      return ["name", ...person, ...account, "shippingAddress"];
    case "Professional User":
      return findsCompanyByName
        ? ["name", "firmName", ...person, ...account, "gstNumber", "shippingAddress"]
        : ["name", "gstNumber", ...person, ...account, "firmName", "shippingAddress"];
    case "Corporate User": {
      const size: ProfileField[] = traitsOf(area).asksForNoToolCount
        ? ["teamSize"]
        : ["teamSize", "toolsTotal"];
      return findsCompanyByName
        ? ["name", ...account, "firmName", "gstNumber", ...size, "shippingAddress"]
        : ["name", "gstNumber", ...account, "firmName", ...size, "shippingAddress"];
    }
    case undefined:
    default:
      return [];
  }
}

const labels = {
  name: "profile.name",
  gender: "profile.gender",
  birthday: "profile.birthday",
  cellphone: "profile.phone",
  email: "profile.email",
  tradeId: "profile.industry",
  consumerTypeDes: "profile.user_type",
  teamSize: "profile.employes",
  toolsTotal: "profile.power_tools",
  shippingAddress: "profile.address",
} as const satisfies Partial<Record<ProfileField, TextKey>>;

export function labelOf(field: ProfileField, member: ConsumerInfo): TextKey {
  if (field === "firmName" && isCorporate(member)) return "profile.company";
  return field === "firmName" || field === "gstNumber" ? rowTitleKey(field, member) : labels[field];
}

/** The value as the member reads it. */
export function valueOf(field: ProfileField, member: ConsumerInfo): string {
  const { country, gender, trade } = member;
  const cellphone = member.cellphone ?? "";
  switch (field) {
    case "gender":
      // Records from the first profile can hold the id of the choice instead of its code.
      return (
        gendersIn(country).find(({ id, code }) => [id, code].includes(gender ?? 0))?.description ??
        ""
      );
    case "birthday":
      return dateFormat(member.birthday) ?? "";
    case "cellphone":
      return traitsOf(country).groupsDigits ? standardizeMobile(cellphone) : cellphone;
    case "tradeId":
      return (trade?.type === "NORMAL" ? trade.subTrade : trade?.others) ?? "";
    case "consumerTypeDes":
      return getLocalUserType(member.consumerTypeDes ?? "");
    case "shippingAddress":
      return brShippingAddressTrans(member.shippingAddress) ?? "";
    case "name":
    case "firmName":
    case "gstNumber":
    case "email":
    case "teamSize":
    case "toolsTotal":
      return String(member[field] ?? "");
  }
}

/** The member's industry, as the list of industries takes it. */
export function industryOf({ trade }: ConsumerInfo): Partial<TradeDetail> {
  if (!trade) return {};
  if (trade.type !== "NORMAL") return { isOther: true, description: trade.others ?? "" };
  const description = `${trade.trade ?? ""}-${trade.subTrade ?? ""}`;
  return { isOther: false, id: trade.id, description };
}

/** Whether a press on the row changes it. Some lead to a page of their own. */
export const canChange = (field: ProfileField, member: ConsumerInfo): boolean =>
  field === "firmName"
    ? !isCorporate(member) && !isFixed(field, member)
    : field !== "consumerTypeDes";

/** Whether the row has a star. */
export function isMarked(field: ProfileField, member: ConsumerInfo): boolean {
  const { marksCompanyNumber, needsNoCompanyEmail } = traitsOf(member.country);
  if (field === "name") return true;
  if (!isCorporate(member)) return false;
  if (field === "gstNumber") return marksCompanyNumber;
  return field === "firmName" || (field === "email" && !needsNoCompanyEmail);
}

/** Whether the row can be saved without a value. Some rows with a star can. */
export const mayBeEmpty = (field: ProfileField, member: ConsumerInfo): boolean =>
  !isMarked(field, member) ||
  (field === "gstNumber" && !traitsOf(member.country).findsCompanyByTaxNumber);

/** Whether the row is a company's name that comes with the tax number, so that the member can't change it. */
export const isFixed = (field: ProfileField, member: ConsumerInfo): boolean =>
  field === "firmName" && traitsOf(member.country).findsCompanyByTaxNumber;

/** What is wrong with a record; empty if it can be saved. Rows that this member doesn't see count, too. */
export const mistakeIn = (member: ConsumerInfo): string =>
  characterNumberLimit(labelOf("name", member), member.name) ||
  characterNumberLimit(labelOf("gstNumber", member), member.gstNumber);
