import { isRecord } from "#/common/store/savedRecord";
import { campaignApi } from "#/foundation/api/campaigns";
import { memberApi } from "#/foundation/api/member";
import { useReply } from "#/foundation/api/useReply";
import { checkProfile } from "#/foundation/member/profile";
import { traitsOf } from "#/foundation/settings/countries";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";

import { storedMember } from "../memberSaving";

/** Merges two records, with all records inside them. What `above` lacks stays as it is `below`. */
const laidOver = <Below extends object>(below: Below, above: Partial<Below>): Below => ({
  ...below,
  ...Object.fromEntries(
    Object.entries(above).map(([name, value]) => {
      const old: unknown = below[name as keyof Below];
      return [name, isRecord(old) && isRecord(value) ? laidOver(old, value) : value];
    }),
  ),
});

/** Loads what has changed in the member's record outside the app. */
export async function refreshMember({
  id,
  country,
}: Pick<ConsumerInfo, "id" | "country">): Promise<void> {
  if (!traitsOf(country).refreshesProfile) return;
  const asked = storedMember(id);
  const { data: known } = (await memberApi.getUserInfo()).data;
  const stored = storedMember(id);
  if (!asked || !stored) return;
  // The reply may be older than what was saved during the call, so that stays.
  const newer = Object.fromEntries(
    Object.entries(stored).filter(([name, value]) => value !== asked[name as keyof ConsumerInfo]),
  );
  mainStore.dispatch(appActions.setConsumerInfo({ ...laidOver(stored, known), ...newer }));
}

/** What the profile loads when it opens. `onComplete` is called if the profile is complete but not marked so yet. */
export function useProfileOpening(member: ConsumerInfo, onComplete: () => void) {
  const { id, country, consumerTypeId, cellphone } = member;
  const campaigns = useReply({
    about: { userCode: cellphone, userSubtype: consumerTypeId },
    ask: async (query) => (await campaignApi.getCurrentCampaign(3, query)).data.data ?? [],
    isSilent: true,
  });
  const checkMark = () => {
    const stored = storedMember(id);
    if (stored?.isProfile !== "Y" && checkProfile(stored ?? null).rate === 100) onComplete();
  };
  const refreshed = useReply({
    about: { id, country },
    ask: refreshMember,
    onReply: checkMark,
    // Without an answer, the stored record is checked.
    onFailure: checkMark,
  });
  return {
    /** Completing the profile earns something at present. */
    isRewarded: (campaigns.reply ?? []).length > 0,
    isWaiting: refreshed.isWaiting,
  };
}
