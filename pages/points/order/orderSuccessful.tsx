import { ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "../../../assets/icons/glyphs";
import { colors } from "../../../common/looks/colors";
import { glyphLook, looks } from "../../../common/looks/text";
import { Text } from "../../../common/widgets/text";
import { giftApi, type GiftType } from "../../../foundation/api/gifts";
import { useReply } from "../../../foundation/api/useReply";
import { replaceStack } from "../../../foundation/navigation/stackOperations";
import { useAppNavigation } from "../../../foundation/navigation/useAppNavigation";
import { whileInFront } from "../../../foundation/navigation/whileInFront";
import { useAppSelector } from "../../../foundation/store/hooks";
import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { I18n } from "../../../foundation/text/I18n";
import { Loading } from "../../../foundation/widgets/loading";
import { TavikHeaderWithLogo } from "../../../foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
import { ButtonType, TouchableButton } from "../../../foundation/widgets/touchableButton";

export function OrderSuccessful() {
  const navigation = useAppNavigation();
  const consumerTypeId = useAppSelector(({ login }) => login.consumerInfo?.consumerTypeId);
  const openHistory = (giftTypes: readonly GiftType[]) =>
    whileInFront(navigation, () => navigation.navigate("redeemHistory", { giftTypes }))();
  const types = useReply({
    ask: async (typeId: number) => (await giftApi.getGiftType("CONSUMER", typeId)).data.data ?? [],
    onReply: openHistory,
    // The orders can be seen without a choice of types.
    onFailure: () => openHistory([]),
  });
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle hideBack title={I18n.t("giftAndRedeem.orderSuccessful.title")} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.badge}>
          <Text aria-hidden style={styles.check}>
            {glyphs.check}
          </Text>
        </View>
        <Text role="heading" style={styles.text}>
          <Text style={looks.title}>{I18n.t("productReview.submitted")}</Text>
        </Text>
        <Text style={styles.text}>{I18n.t("giftAndRedeem.orderSuccessful.text")}</Text>
        <TouchableButton
          text={I18n.t("giftAndRedeem.orderSuccessful.redeem_more")}
          onPress={whileInFront(navigation, () => navigation.navigate("GiftList"))}
        />
        <TouchableButton
          type={ButtonType.TRANSPARENT_WITH_BORDER}
          text={I18n.t("giftAndRedeem.orderSuccessful.redeem_history")}
          onPress={() => consumerTypeId !== undefined && types.send(consumerTypeId)}
        />
        <TouchableButton
          type={ButtonType.TRANSPARENT}
          text={I18n.t("productReview.back_to_home")}
          onPress={() => replaceStack(navigation, () => [{ name: "HomePage" }])}
        />
      </ScrollView>
      {types.isWaiting && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: "center", padding: 24, gap: 16 },
  badge: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#008ECF",
  },
  check: { ...glyphLook(40), color: colors.onDark },
  text: { ...looks.body, textAlign: "center" },
});
