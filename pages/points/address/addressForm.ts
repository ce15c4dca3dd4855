import type { BrazilianAddress, ShippingAddress } from "#/foundation/api/shippingAddresses";
import {
  addCpfStyle,
  brShippingAddressTrans,
  joinAddress,
  removeCharFromString,
  splitAddress,
  standardizePostCode,
} from "#/foundation/format/brazil";
import { traitsOf } from "#/foundation/settings/countries";
import type { ConsumerInfo } from "#/foundation/store/records";
import { I18n, type TextKey } from "#/foundation/text/I18n";
import { countryName, districtName } from "#/foundation/text/placeNames";

const labels = {
  shippingUserName: "giftAndRedeem.new_address.name",
  shippingUserPhone: "giftAndRedeem.new_address.mobile_number",
  shippingUserEmail: "giftAndRedeem.new_address.email",
  shippingLine1: "giftAndRedeem.new_address.address_line1",
  street: "profile.streetOrAvenue",
  number: "profile.apartmentOrHouseNumber",
  district: "profile.districtOrNeighborhood",
  shippingLine2: "giftAndRedeem.new_address.address_line2",
  country: "profile.country",
  shippingState: "giftAndRedeem.new_address.state",
  shippingCity: "giftAndRedeem.new_address.city_town",
  shippingPostcode: "giftAndRedeem.new_address.postcode",
  cpf: "userRegistration.cpf",
} as const satisfies Record<string, TextKey>;

export type AddressField = keyof typeof labels;
type AddressValues = Record<AddressField, string>;

/** What a postcode can fill in. */
const foundFields = ["shippingState", "shippingCity", "street", "district"] as const;

export interface AddressForm {
  values: AddressValues;
  /** What the member can't change. */
  locked: readonly AddressField[];
  /** The postcode to which state, city and street belong. */
  placeOf: string;
}

/** The rows for a member's gift, from top to bottom. */
export function rowsOf({ country }: ConsumerInfo, isPostalGift: boolean): AddressField[] {
  const traits = traitsOf(country);
  const receiver = ["shippingUserName", "shippingUserPhone", "shippingUserEmail"] as const;
  if (!isPostalGift && traits.needsNoEmailForGifts) return [...receiver];
  const place = ["shippingLine2", "country", "shippingState", "shippingCity"] as const;
  return traits.splitsAddresses
    ? [...receiver, "shippingPostcode", "street", "number", "district", ...place, "cpf"]
    : [...receiver, "shippingLine1", ...place, "shippingPostcode"];
}

export function isRequired(
  row: AddressField,
  { country }: ConsumerInfo,
  isPostalGift: boolean,
): boolean {
  const { needsTaxNumberForGifts, needsNoEmailForGifts } = traitsOf(country);
  if (isPostalGift || needsTaxNumberForGifts) return row !== "shippingLine2";
  if (row === "shippingUserEmail") return !needsNoEmailForGifts;
  return row === "shippingUserName" || row === "shippingUserPhone";
}

export function labelOf(row: AddressField, { country }: ConsumerInfo): string {
  const traits = traitsOf(country);
  if (row === "shippingState" || row === "shippingCity")
    return districtName(country) ?? I18n.t(labels[row]);
  if (row === "shippingPostcode" && traits.findsAddressByPostcode)
    return I18n.t("giftAndRedeem.new_address.cep");
  // Only these languages have texts of their own for Brazil.
  if (traits.splitsAddresses && ["en", "pt"].includes(I18n.locale)) {
    if (row === "shippingUserName") return I18n.t("giftAndRedeem.new_address.name_br");
    if (row === "number") return I18n.t("profile.apartmentOrHouseNumber_br");
  }
  return I18n.t(labels[row]);
}

export function beginForm(member: ConsumerInfo, item: ShippingAddress = {}): AddressForm {
  const traits = traitsOf(member.country);
  const isOwnGift = traits.needsTaxNumberForGifts;
  const known = isOwnGift || traits.needsNoEmailForGifts ? member : undefined;
  const postcode = item.shippingPostcode ?? "";
  const values = {
    shippingUserName: item.shippingUserName || known?.name || "",
    shippingUserPhone: item.shippingUserPhone || known?.cellphone || "",
    shippingUserEmail: item.shippingUserEmail || (isOwnGift && member.email) || "",
    shippingLine1: item.shippingLine1 ?? "",
    ...splitAddress(item.shippingLine1),
    shippingLine2: item.shippingLine2 ?? "",
    country: item.country || countryName(member.country, ""),
    shippingState: item.shippingState ?? "",
    shippingCity: item.shippingCity ?? "",
    shippingPostcode: traits.findsAddressByPostcode ? standardizePostCode(postcode) : postcode,
    cpf: addCpfStyle(item.cpf ?? ""),
  };
  const locked: AddressField[] = ["country"];
  if (traits.findsAddressByPostcode) locked.push(...foundFields);
  if (isOwnGift) {
    // The e-mail address is confirmed in the profile. The rows below can be typed if the profile lacks them.
    locked.push("shippingUserEmail");
    for (const row of ["shippingUserName", "shippingUserPhone"] as const)
      if (values[row]) locked.push(row);
    if (hasWholeTaxNumber({ values })) locked.push("cpf");
  }
  return { values, locked, placeOf: values.shippingPostcode };
}

const cpfLength = 11;

export const hasWholeTaxNumber = ({ values }: Pick<AddressForm, "values">) =>
  removeCharFromString(values.cpf).length === cpfLength;

/** Puts the marks between the digits of a typed number. */
export function writingOf(row: AddressField, { country }: ConsumerInfo) {
  // A further digit would take the marks away again.
  if (row === "cpf")
    return (typed: string) => addCpfStyle(removeCharFromString(typed).slice(0, cpfLength));
  const hasMarks = row === "shippingPostcode" && traitsOf(country).findsAddressByPostcode;
  return hasMarks ? standardizePostCode : undefined;
}

export const withText = (form: AddressForm, row: AddressField, text: string): AddressForm => ({
  ...form,
  values: { ...form.values, [row]: text },
});

/** A new state empties the city, unless that came with the postcode. */
export function withState(form: AddressForm, state: string): AddressForm {
  const { values, locked } = form;
  const keepsCity = state === values.shippingState || locked.includes("shippingCity");
  const shippingCity = keepsCity ? values.shippingCity : "";
  return { ...form, values: { ...values, shippingState: state, shippingCity } };
}

/** Fills in what was found for a postcode. What the member has typed beside that stays while the postcode does. */
export function withFound(
  form: AddressForm,
  postcode: string,
  found: BrazilianAddress | null,
): AddressForm {
  const place: Record<(typeof foundFields)[number], string | undefined> = {
    shippingState: found?.state,
    shippingCity: found?.city,
    street: found?.street,
    district: found?.neighborhood,
  };
  const values = { ...form.values };
  const locked = new Set(form.locked);
  for (const row of foundFields) {
    const byHand = found && postcode === form.placeOf ? values[row] : "";
    values[row] = place[row] || byHand;
    if (found && !place[row]) locked.delete(row);
    else locked.add(row);
  }
  return {
    values,
    locked: [...locked],
    placeOf: postcode,
  };
}

/** The first row that still has to be filled in. */
export function missingIn(
  { values }: Pick<AddressForm, "values">,
  member: ConsumerInfo,
  isPostalGift: boolean,
): AddressField | undefined {
  // Check what would be stored: nothing is left of a part that has only commas.
  const stored = { ...values, ...splitAddress(joinAddress(values)) };
  return rowsOf(member, isPostalGift).find(
    (row) => isRequired(row, member, isPostalGift) && !stored[row],
  );
}

/** The whole address in one line. */
function lineOf(address: ShippingAddress, isSplit: boolean): string {
  const { shippingLine1, shippingLine2 = "", shippingCity, shippingState, country } = address;
  const more = isSplit ? `,${shippingLine2}${shippingLine2 && ","}` : shippingLine2;
  const line = brShippingAddressTrans(shippingLine1) ?? "";
  return `${line}${more} ${shippingCity},${shippingState},${country}`;
}

/** The record to be saved. `item` is what the form began with. */
export function recordOf(
  { values }: Pick<AddressForm, "values">,
  member: ConsumerInfo,
  isPostalGift: boolean,
  item: ShippingAddress = {},
): ShippingAddress {
  const traits = traitsOf(member.country);
  const { street, number, district, cpf, ...typed } = values;
  const address = {
    ...typed,
    // Keyboards add a blank when they complete an address.
    shippingUserEmail: typed.shippingUserEmail.trim(),
    ...(traits.splitsAddresses && { shippingLine1: joinAddress({ street, number, district }) }),
    ...(traits.needsTaxNumberForGifts && { cpf: removeCharFromString(cpf) }),
    ...(item.id !== undefined && { id: item.id, version: item.version }),
  };
  // A gift by e-mail needs no postal address, so only one that was there before is kept.
  const hadPlace = traits.splitsAddresses
    ? Boolean(item.shippingLine1 && item.shippingPostcode)
    : item.flag === 1;
  const isPostal = isPostalGift || (hadPlace && missingIn({ values }, member, true) === undefined);
  return isPostal
    ? { ...address, flag: 1, shippingAddress: lineOf(address, traits.splitsAddresses) }
    : { ...address, flag: 0, shippingAddress: address.shippingUserEmail };
}
