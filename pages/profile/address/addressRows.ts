import { joinAddress, splitAddress, standardizePostCode } from "#/foundation/format/brazil";
import { characterNumberLimit } from "#/foundation/member/inputLimits";
import { hasUserType } from "#/foundation/member/profile";
import { traitsOf } from "#/foundation/settings/countries";
import type { ConsumerInfo } from "#/foundation/store/records";
import { I18n, type TextKey } from "#/foundation/text/I18n";
import { countryName, districtName } from "#/foundation/text/placeNames";

/** The rows whose value is typed. */
export type TextRow = "shippingAddress" | "street" | "number" | "district" | "postalCode";

export type AddressRow = "states" | "province" | "city" | TextRow;

/** The member's rows, from top to bottom. */
export function rowsOf(member: ConsumerInfo): AddressRow[] {
  if (!hasUserType(member)) return [];
  const line: AddressRow[] = traitsOf(member.country).splitsAddresses
    ? ["street", "number", "district"]
    : ["shippingAddress"];
  return ["states", "province", "city", ...line, "postalCode"];
}

const labels = {
  states: "profile.country",
  province: "profile.state",
  city: "profile.city",
  shippingAddress: "profile.address",
  street: "profile.streetOrAvenue",
  number: "profile.apartmentOrHouseNumber",
  district: "profile.districtOrNeighborhood",
  postalCode: "profile.postCode",
} as const satisfies Record<AddressRow, TextKey>;

export function labelOf(row: AddressRow, { country }: ConsumerInfo): string {
  const district = row === "province" || row === "city" ? districtName(country) : undefined;
  return district ?? I18n.t(labels[row]);
}

export function valueOf(row: AddressRow, member: ConsumerInfo): string {
  switch (row) {
    case "states":
      return member.states ? countryName(member.states) : "";
    case "street":
    case "number":
    case "district":
      return splitAddress(member.shippingAddress)[row];
    case "province":
    case "city":
    case "shippingAddress":
    case "postalCode":
      return member[row] ?? "";
  }
}

/** How the text of a row is typed. */
export function typingOf(row: TextRow, { country }: ConsumerInfo) {
  switch (row) {
    case "shippingAddress":
      return { placeholder: I18n.t("profile.addressPlaceholder") };
    case "street":
    case "number":
    case "district":
      return { placeholder: I18n.t(labels[row]) };
    case "postalCode":
      return {
        placeholder: I18n.t("profile.postCode_placeholder"),
        ...(traitsOf(country).groupsDigits && {
          maxLength: 9,
          keyboardType: "number-pad" as const,
          clean: standardizePostCode,
        }),
      };
  }
}

/** The member's record with another text in one row. */
export function withText(member: ConsumerInfo, row: TextRow, text: string): ConsumerInfo {
  switch (row) {
    case "street":
    case "number":
    case "district": {
      const parts = { ...splitAddress(member.shippingAddress), [row]: text };
      return { ...member, shippingAddress: joinAddress(parts) };
    }
    case "shippingAddress":
    case "postalCode":
      return { ...member, [row]: text };
  }
}

/** What is wrong with a record, as a text for the member; empty if it can be saved. */
export const mistakeIn = ({ postalCode }: ConsumerInfo): string =>
  characterNumberLimit(labels.postalCode, postalCode);
