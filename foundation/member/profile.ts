import { splitAddress } from "../format/brazil";
import { type CountryTrait, traitsOf } from "../settings/countries";
import type { ConsumerInfo } from "../store/records";
import { I18n } from "../text/I18n";

const userTypeTexts = {
  "Private User": "profile.private_user",
  "Professional User": "profile.business_user",
  "Corporate User": "profile.corporate_user",
} as const;

const isUserType = (type: string): type is keyof typeof userTypeTexts =>
  Object.hasOwn(userTypeTexts, type);

/** The app can't offer any profile rows to members of an unknown type. */
export const hasUserType = ({ consumerTypeDes = "" }: ConsumerInfo): boolean =>
  isUserType(consumerTypeDes);

/** The member's type in the member's language. */
export const getLocalUserType = (type: string): string =>
  isUserType(type) ? I18n.t(userTypeTexts[type]) : type;

/** The fields of a complete profile, and those that are left out by a trait of the country. */
const profileFields: Readonly<
  Record<string, { all: string; without: Partial<Record<CountryTrait, string>> }>
> = {
  "Professional User": {
    all: "birthday name gender cellphone emailBnding trade shippingAddress postalCode city province states consumerTypeId firmName gstNumber",
    without: {
      asksForNoBirthday: "birthday",
      needsNoCompany: "firmName gstNumber",
      splitsAddresses: "shippingAddress",
    },
  },
  "Corporate User": {
    all: "name cellphone emailBnding trade teamSize shippingAddress postalCode firmName city province states consumerTypeId gstNumber",
    without: { splitsAddresses: "shippingAddress" },
  },
};

interface Completeness {
  /** How many fields are missing. */
  times: number;
  /** Nothing is filled in. */
  result: boolean;
  /** In per cent; private users have none. */
  rate?: number;
}

export function checkProfile(consumer: ConsumerInfo | null): Completeness {
  const wanted = profileFields[consumer?.consumerTypeDes ?? ""];
  if (!consumer || !wanted) return { times: 0, result: true };

  const traits = traitsOf(consumer.country);
  const left = Object.entries(wanted.without).flatMap(([trait, fields]) =>
    traits[trait as CountryTrait] ? fields.split(" ") : [],
  );
  const fields = wanted.all.split(" ").filter((field) => !left.includes(field));
  const values = consumer as unknown as Record<string, unknown>;
  let times = fields.filter((field) => !values[field] && typeof values[field] !== "number").length;
  if (traits.splitsAddresses) {
    const parts = Object.values(splitAddress(consumer.shippingAddress));
    times += parts.filter((part) => !part).length;
  }
  // The three parts of a split address can be missing in addition to all fields.
  const rate = Math.max(0, Math.trunc(((fields.length - times) / fields.length) * 100));
  return { times, result: times === fields.length, rate };
}
