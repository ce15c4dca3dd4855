import type { ProductRegisterState } from "#/foundation/store/records";
import { BATTERY_SERIAL_NUMBER_REGEX } from "#/foundation/text/codePatterns";

import { isByNumbers, isFromNameplate } from "./registrationKind";
import { productKind, serialNumbers } from "./serialNumbers";

/** A text to show, or the help that shows where the serial number is printed. */
export type Problem =
  | "registration.error_baretool"
  | "registration.error_serial_number"
  | "registration.error_manufacturingDate"
  | "registration.error_purchase"
  | "registration.from_seller_error"
  | "registration.error_image_upload"
  | "serialNumberHelp";

/** Where the member can mend it. */
export const fieldOf = {
  "registration.error_baretool": "baretool",
  "registration.error_serial_number": "sn",
  "registration.error_manufacturingDate": "manufacturingDate",
  "registration.error_purchase": "purchaseDate",
  "registration.from_seller_error": "fromSeller",
  "registration.error_image_upload": "picture",
  serialNumberHelp: "sn",
} as const satisfies Record<Problem, string>;

export type FormField = (typeof fieldOf)[Problem];

type Form = Pick<
  ProductRegisterState,
  "isManualRegister" | "scanType" | "isBattery" | "isCharger" | "registerProductInfo"
>;

export function isSerialNumberValid(form: Form): boolean {
  const { sn = "" } = form.registerProductInfo;
  const kind = productKind(form);
  if (kind === "charger" && sn === "") return true;
  // A nameplate may hold letters where the form expects digits, and nobody can change them there.
  const isReadBattery = kind === "battery" && isFromNameplate(form);
  const pattern = isReadBattery ? BATTERY_SERIAL_NUMBER_REGEX : serialNumbers[kind].pattern;
  return pattern.test(sn);
}

/** The first thing that keeps the form from being sent. */
export function firstProblem(
  form: Form,
  { hasPicture, needsSeller }: { hasPicture: boolean; needsSeller: boolean },
): Problem | undefined {
  const tool = form.registerProductInfo;
  const kind = productKind(form);
  if (isByNumbers(form)) {
    if (!tool.baretool) return "registration.error_baretool";
    if (!isSerialNumberValid(form)) {
      return kind === "tool" ? "registration.error_serial_number" : "serialNumberHelp";
    }
    if (kind === "charger" && !tool.manufacturingDate)
      return "registration.error_manufacturingDate";
  }
  if (!tool.purchaseDate) return "registration.error_purchase";
  if (needsSeller && !tool.fromSeller && !tool.fromSellerId && !tool.fromSellerType) {
    return "registration.from_seller_error";
  }
  return hasPicture ? undefined : "registration.error_image_upload";
}
