import { type CampaignDetailRow, campaignApi } from "../api/campaigns";
import { recordsOf } from "../api/lists";
import { useReply } from "../api/useReply";
import { useAppSelector } from "../store/hooks";
import { hotCampaignQuery, hotDealsOf } from "./hotDeals";

function useQuery() {
  const member = useAppSelector(({ login }) => login.consumerInfo);
  return member ? hotCampaignQuery(member) : undefined;
}

/** The current campaigns in the member's country. `known`: rows to use instead of loading them. */
export const useHotDeals = (known?: readonly CampaignDetailRow[]) =>
  useReply({
    about: useQuery(),
    ask: async (about) =>
      hotDealsOf(known ?? (await campaignApi.compaigns(about)).data.dataList ?? []),
    isSilent: true,
  });

/** The coupons that these campaigns give. */
export function useCampaignCoupons(isNeeded = true) {
  const query = useQuery();
  return useReply({
    about: isNeeded ? query : undefined,
    ask: async (about) => recordsOf((await campaignApi.compaignCoupons(about)).data.data),
    isSilent: true,
  });
}
