import { View } from "react-native";

import { couponsOf } from "#/foundation/campaigns/hotDeals";
import { useCampaignCoupons } from "#/foundation/campaigns/useHotDeals";
import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { CampaignRewards } from "./campaignRewards";

/** One campaign. Whoever opens it need not know its coupons yet. */
export function HotDealDetail() {
  const { item, couponItem } = useRouteParams<"hotDealDetail">();
  const { reply: all = [] } = useCampaignCoupons(!couponItem);
  const coupons = couponItem ?? couponsOf(all, item.compaignId);
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("hotDeals.title")} />
      <CampaignRewards campaign={item} coupons={coupons} triggerEvent={item.triggerEvent} />
    </View>
  );
}
