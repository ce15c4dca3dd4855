import { View } from "react-native";

import { giftApi, type GiftType } from "#/foundation/api/gifts";
import { useReply } from "#/foundation/api/useReply";
import { replaceStack } from "#/foundation/navigation/stackOperations";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { Outcome } from "#/foundation/widgets/outcome";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

export function OrderSuccessful() {
  const navigation = useAppNavigation();
  const consumerTypeId = useAppSelector(({ login }) => login.consumerInfo?.consumerTypeId);
  const openHistory = (giftTypes: readonly GiftType[]) =>
    whenFocused(navigation, () => navigation.navigate("redeemHistory", { giftTypes }))();
  const types = useReply({
    ask: async (typeId: number) => (await giftApi.getGiftType("CONSUMER", typeId)).data.data ?? [],
    onReply: openHistory,
    // The history can be read without its filter by type.
    onFailure: () => openHistory([]),
  });
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle hideBack title={I18n.t("giftAndRedeem.orderSuccessful.title")} />
      <Outcome
        headline={I18n.t("productReview.submitted")}
        text={I18n.t("giftAndRedeem.orderSuccessful.text")}
        next={[
          {
            text: I18n.t("giftAndRedeem.orderSuccessful.redeem_more"),
            onPress: () => navigation.navigate("GiftList"),
          },
          {
            text: I18n.t("giftAndRedeem.orderSuccessful.redeem_history"),
            onPress: () => consumerTypeId !== undefined && types.send(consumerTypeId),
          },
        ]}
        onGoHome={() => replaceStack(navigation, () => [{ name: "HomePage" }])}
      />
      {types.isWaiting && <Loading />}
    </View>
  );
}
