import type { ConsumerType, SentMember } from "#/foundation/api/member";
import { replaceEmoji } from "#/foundation/format/emoji";
import { characterNumberLimit, isEmailAddress } from "#/foundation/member/inputLimits";
import {
  isMandatory,
  type MemberKind,
  type RowName,
  rowsFor,
  rowTitle,
  rowTitleKey,
} from "#/foundation/member/profileRows";
import type { TradeDetail } from "#/foundation/member/trades";
import type { ConsumerInfo } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";
import { type DateTriple, midnight } from "#/foundation/widgets/dateColumns";

/** What the member has filled in so far. */
export interface Profile {
  userType?: ConsumerType;
  name: string;
  firmName: string;
  gstNumber: string;
  email?: string;
  /** Id of the chosen option. */
  gender?: number;
  birthday?: DateTriple;
  trade?: TradeDetail;
  acceptsTerms: boolean;
  acceptsPrivacy: boolean;
  acceptsMarketing: boolean;
}

export const emptyProfile: Profile = {
  name: "",
  firmName: "",
  gstNumber: "",
  acceptsTerms: false,
  acceptsPrivacy: false,
  acceptsMarketing: false,
};

/** What is known of the member already. */
export function profileOf(
  { consumerTypeId, name, firmName, gstNumber, email }: ConsumerInfo,
  userTypes: readonly ConsumerType[],
): Partial<Profile> {
  const known = { name, firmName, gstNumber, email };
  return {
    userType: consumerTypeId ? userTypes.find(({ id }) => id === consumerTypeId) : userTypes[0],
    ...Object.fromEntries(Object.entries(known).filter(([, value]) => value)),
  };
}

export const kindOf = ({ userType }: Profile, country: string): MemberKind => ({
  userType: userType?.description,
  country,
});

/** What each row adds to the member's record. */
function valueOf(row: RowName, profile: Profile): string | number | null | undefined {
  switch (row) {
    case "consumerTypeId":
      return profile.userType?.id;
    case "gender":
      return profile.gender ?? 0;
    case "birthday":
      return profile.birthday ? midnight(profile.birthday) : "";
    case "tradeId":
      return profile.trade?.id;
    case "name":
    case "firmName":
    case "gstNumber":
    case "email":
      // Phones' keyboards add a blank behind a name or an address that they suggest.
      return profile[row]?.trim();
  }
}

export type ProfileField = RowName | "terms" | "privacy";

/** The first thing that keeps the profile from being sent. */
export function firstMistake(
  profile: Profile,
  country: string,
): { field: ProfileField; text: string } | undefined {
  const kind = kindOf(profile, country);
  for (const field of rowsFor(kind)) {
    const text = mistakeIn(field, profile, kind);
    if (text) return { field, text };
  }
  if (!isEmailAddress(profile.email ?? ""))
    return { field: "email", text: I18n.t("userRegistration.email_format") };
  if (profile.acceptsTerms && profile.acceptsPrivacy) return undefined;
  const field = profile.acceptsTerms ? "privacy" : "terms";
  return { field, text: I18n.t("userRegistration.policy_tips") };
}

function mistakeIn(row: RowName, profile: Profile, kind: MemberKind): string {
  const title = rowTitle(row, kind);
  const value = String(valueOf(row, profile) ?? "");
  if (isMandatory(row, kind) && !value.trim())
    return I18n.t("giftAndRedeem.new_address.tips2", { label: title });
  if (row === "name" && replaceEmoji(value) !== value)
    return I18n.t("userRegistration.characters_valid", { field: title });
  return characterNumberLimit(rowTitleKey(row, kind), value);
}

/** The profile as the back end takes it. */
export function toRecord(profile: Profile, consumer: ConsumerInfo): SentMember {
  const { country, cellphone } = consumer;
  const { birthday, trade } = profile;
  const rows = rowsFor(kindOf(profile, country));
  return {
    gender: 0,
    ...Object.fromEntries(rows.map((row) => [row, valueOf(row, profile)])),
    // Even if its row is hidden by now, because the member has changed the user type.
    ...(birthday && { birthday: midnight(birthday) }),
    ...(trade?.isOther && { tradeOthers: trade.description }),
    smsSubscription: profile.acceptsMarketing,
    cellphone: cellphone ?? null,
    country,
    tags: "Initialized",
    isFirst: true,
    isProfile: "N",
    isAcceptTcPp: true,
    tcResigned: true,
    pnResigned: true,
  };
}
