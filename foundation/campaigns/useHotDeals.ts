import { type CampaignDetailRow, campaignApi } from "../api/campaigns";
import { useReply } from "../api/useReply";
import { useAppSelector } from "../store/hooks";
import { hotCampaignQuery, hotDealsOf } from "./hotDeals";

/** The campaigns that run in the member's country, and the coupons that they give. `known`: rows to show in their place. */
export function useHotDeals(known?: readonly CampaignDetailRow[]) {
  const member = useAppSelector(({ login }) => login.consumerInfo);
  const query = member ? hotCampaignQuery(member) : undefined;
  const coupons = useReply({
    about: query,
    ask: async (about) => (await campaignApi.compaignCoupons(about)).data.data ?? [],
    isSilent: true,
  });
  const campaigns = useReply({
    about: query,
    ask: async (about) => {
      const { dataList } = (await campaignApi.compaigns(about)).data;
      return hotDealsOf(known ?? dataList ?? []);
    },
    // What campaigns give may have changed along with them.
    onReply: coupons.askAgain,
    isSilent: true,
  });
  return { campaigns, coupons };
}
