import { View } from "react-native";

import { useRouteParams } from "../../../foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { I18n } from "../../../foundation/text/I18n";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
import { CampaignRewards } from "./campaignRewards";

export function HotDealDetail() {
  const { item, couponItem } = useRouteParams<"hotDealDetail">();
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("hotDeals.title")} />
      <CampaignRewards campaign={item} coupons={couponItem} triggerEvent={item.triggerEvent} />
    </View>
  );
}
