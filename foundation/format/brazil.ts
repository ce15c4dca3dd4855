import { withLatinDigits } from "./numbers";

/** The parts of a Brazilian address are stored in a single text. */
const addressSeparator = ",,,,,";

interface AddressParts {
  street: string;
  number: string;
  district: string;
}

/** Missing parts are empty. */
export function splitAddress(address: string | null | undefined): AddressParts {
  const [street = "", number = "", district = ""] = (address ?? "").split(addressSeparator);
  return { street, number, district };
}

/** Commas at the ends of a part, or several in a row, would be mistaken for the separator. */
const withoutStrayCommas = (part: string) =>
  part.replace(/,+/g, ",").replace(/^[,\s]+|[,\s]+$/g, "");

export const joinAddress = ({ street, number, district }: AddressParts): string =>
  [street, number, district].map(withoutStrayCommas).join(addressSeparator);

export function removeCharFromString(text: string): string {
  return withLatinDigits(text).replace(/\D/g, "");
}

/** Tax number: 123.456.789-01. */
export function addCpfStyle(text: string): string {
  return removeCharFromString(text).replace(/^(\d{3})(\d{3})(\d{3})(\d{2})$/, "$1.$2.$3-$4");
}

/** Postal code: 12345-678. */
export function standardizePostCode(text: string): string {
  return removeCharFromString(text).replace(/^(\d{5})(\d+)$/, "$1-$2");
}

export function rollbackStandardizeMobile(text: string): string {
  return removeCharFromString(text.replaceAll("+55", ""));
}

/** Phone number of twelve digits: +55(123)45678-9012. */
export function standardizeMobile(text: string): string {
  return rollbackStandardizeMobile(text).replace(/^(\d{3})(\d{5})(\d{4})$/, "+55($1)$2-$3");
}

export function brShippingAddressTrans(address: string | null | undefined): string | undefined {
  return address ? address.split(addressSeparator).filter(Boolean).join(",") : undefined;
}
