import type { CountryAttributes } from "#/foundation/member/countryAttributes";
import { traitsOf } from "#/foundation/settings/countries";
import type { ConsumerInfo } from "#/foundation/store/records";

/** How members reach the service before they give up their account. */
export type ServiceContact = { by: "phone" | "mail"; value: string };

export function serviceContact(
  country: string | undefined,
  { Hotline: phone, "Service Email": email }: CountryAttributes,
): ServiceContact | undefined {
  if (email && (!phone || traitsOf(country).servesByEmail)) return { by: "mail", value: email };
  return phone ? { by: "phone", value: phone } : undefined;
}

/** The first one keeps the account at the identity service, the others delete it as well. */
const reasons = ["userDelete.reason1Cn", "userDelete.reason2Cn", "userDelete.reason3Cn"] as const;
export type DeletionReason = (typeof reasons)[number];

export const keepsIdentityAccount = (reason: DeletionReason) => reason === reasons[0];

export const reasonsFor = (member: ConsumerInfo | null): readonly DeletionReason[] =>
  member?.onlyLoginWithSocialLogin && !traitsOf(member.country).deletesSocialAccounts
    ? reasons.slice(0, 1)
    : reasons;
