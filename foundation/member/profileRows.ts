import { traitsOf } from "../settings/countries";
import { I18n, type TextKey } from "../text/I18n";

/** The rows of a member's profile, by the field of the record that each fills. */
export type RowName =
  | "consumerTypeId"
  | "name"
  | "firmName"
  | "gstNumber"
  | "email"
  | "gender"
  | "birthday"
  | "tradeId";

/** The rows depend on the type's description ("Private User") and the member's country. */
export interface MemberKind {
  userType?: string;
  country: string;
}

/** The rows that a new member fills in, from top to bottom. */
export function rowsFor({ userType, country }: MemberKind): RowName[] {
  const { findsCompanyByName, asksForNoBirthday } = traitsOf(country);
  const company: RowName[] = findsCompanyByName
    ? ["firmName", "gstNumber"]
    : ["gstNumber", "firmName"];
  const person: RowName[] = asksForNoBirthday
    ? ["email", "gender"]
    : ["email", "gender", "birthday"];
  switch (userType) {
    case "Private User":
      return ["consumerTypeId", "name", ...person, "tradeId"];
    case "Professional User":
      return ["consumerTypeId", "name", ...company, ...person, "tradeId"];
    case "Corporate User":
      return ["consumerTypeId", ...company, "tradeId", "email", "name"];
    case undefined:
    default:
      return ["consumerTypeId", "name", "firmName", "email", "gstNumber", "tradeId"];
  }
}

export function isMandatory(row: RowName, { userType, country }: MemberKind): boolean {
  const { needsBirthday, needsNoCompanyEmail } = traitsOf(country);
  if (row === "consumerTypeId" || row === "name") return true;
  if (userType === "Private User" || userType === "Professional User")
    return row === "birthday" && needsBirthday;
  if (row === "email") return !needsNoCompanyEmail;
  return row === "firmName" || row === "gstNumber";
}

export function rowTitleKey(row: RowName, { userType, country }: MemberKind): TextKey {
  switch (row) {
    case "consumerTypeId":
      return "userRegistration.user_type";
    case "name":
      return "userRegistration.user_name";
    case "firmName":
      return "userRegistration.company_name";
    case "gstNumber":
      return traitsOf(country).findsCompanyByTaxNumber
        ? "userRegistration.company_registration_number_IN"
        : "userRegistration.company_registration_number";
    case "email":
      return userType === "Corporate User"
        ? "userRegistration.company_email"
        : "userRegistration.email";
    case "gender":
      return "userRegistration.gender";
    case "birthday":
      return "userRegistration.birthday";
    case "tradeId":
      return "userRegistration.industry";
  }
}

export const rowTitle = (row: RowName, kind: MemberKind): string => I18n.t(rowTitleKey(row, kind));
