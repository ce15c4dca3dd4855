import { dynamicToastInfo } from "../feedback/toast";
import { I18n, type TextKey } from "../text/I18n";

const notInNames = /[`~!#$%^&*()_+<>?:"{}/\\;'[\]·！￥（—）：；“”‘、|《。》？【】]/;

/** Longest value of each form row, by the key of its label. */
const limits: Partial<Record<TextKey, number>> = {
  "userRegistration.user_name": 200,
  "profile.name": 100,
  "userRegistration.company_registration_number": 200,
  "userRegistration.company_registration_number_IN": 200,
  "userRegistration.company_email": 200,
  "userRegistration.email": 200,
  "profile.postCode": 50,
  "profile.occupationName": 50,
};

const names: readonly TextKey[] = ["userRegistration.user_name", "profile.name"];

/** The error message for the value in the row with this label; empty if it is valid. */
export function characterNumberLimit(label: TextKey, value: string | null | undefined): string {
  if (!value) return "";
  const field = I18n.t(label);
  if (names.includes(label) && notInNames.test(value))
    return I18n.t("userRegistration.characters_valid", { field });

  const number = limits[label] ?? Infinity;
  return value.length > number
    ? I18n.t("userRegistration.characters_number_limit", { field, number })
    : "";
}

/** Accepts an empty address. */
export function isEmailAddress(text: string): boolean {
  const address = text.trim();
  return !address || /^(\w-*\.*)+@(\w-?)+(\.\w{2,})+$/.test(address);
}

/** The same, and shows a message if the address is wrong. */
export function checkEmailFormat(text: string): boolean {
  const right = isEmailAddress(text);
  if (!right) dynamicToastInfo(I18n.t("userRegistration.email_format"), 2);
  return right;
}
