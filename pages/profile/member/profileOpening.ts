import { campaignApi } from "#/foundation/api/campaigns";
import { memberApi } from "#/foundation/api/member";
import { useReply } from "#/foundation/api/useReply";
import { checkProfile } from "#/foundation/member/profile";
import { traitsOf } from "#/foundation/settings/countries";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";

import { storedMember } from "../memberSaving";

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Lays one record over another. Whatever the upper one lacks stays, within records as well. */
const laidOver = <Below extends object>(below: Below, above: Partial<Below>): Below => ({
  ...below,
  ...Object.fromEntries(
    Object.entries(above).map(([name, value]) => {
      const old: unknown = below[name as keyof Below];
      return [name, isRecord(old) && isRecord(value) ? laidOver(old, value) : value];
    }),
  ),
});

/** Stores what the server has learnt of the member elsewhere. */
export async function refreshMember({
  id,
  country,
}: Pick<ConsumerInfo, "id" | "country">): Promise<void> {
  if (!traitsOf(country).refreshesProfile) return;
  const asked = storedMember(id);
  const { data: known } = (await memberApi.getUserInfo()).data;
  const stored = storedMember(id);
  if (!asked || !stored) return;
  // A late reply does not know yet what has been saved since.
  const newer = Object.fromEntries(
    Object.entries(stored).filter(([name, value]) => value !== asked[name as keyof ConsumerInfo]),
  );
  mainStore.dispatch(appActions.setConsumerInfo({ ...laidOver(stored, known), ...newer }));
}

/** What the profile asks when it opens. `onComplete` hears of a profile that is complete and not marked so yet. */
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
    // The stored record does as well.
    onFailure: checkMark,
  });
  return {
    /** Completing the profile earns something at present. */
    isRewarded: (campaigns.reply ?? []).length > 0,
    isWaiting: refreshed.isWaiting,
  };
}
