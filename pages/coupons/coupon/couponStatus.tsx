import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "../../../assets/icons/glyphs";
import { COLOR } from "../../../common/looks/palettes";
import { glyphLook, looks } from "../../../common/looks/text";
import { Text } from "../../../common/widgets/text";
import { useAppNavigation } from "../../../foundation/navigation/useAppNavigation";
import { whileInFront } from "../../../foundation/navigation/whileInFront";
import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { I18n } from "../../../foundation/text/I18n";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
import { ButtonType, TouchableButton } from "../../../foundation/widgets/touchableButton";

/** Thanks for a coupon that was redeemed a moment ago. */
export function CouponStatus() {
  const navigation = useAppNavigation();
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("coupon.redeem.success")} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text aria-hidden style={styles.mark}>
          {glyphs.success}
        </Text>
        <Text role="status" style={styles.thanks}>
          {I18n.t("coupon.redeem.thanks")}
        </Text>
        <TouchableButton
          text={I18n.t("coupon.redeem.register")}
          onPress={whileInFront(navigation, () =>
            navigation.navigate("scan", { fromCoupon: true }),
          )}
        />
        <TouchableButton
          type={ButtonType.TRANSPARENT_WITH_BORDER}
          text={I18n.t("coupon.redeem.redeem")}
          onPress={whileInFront(navigation, () => navigation.navigate("coupon"))}
        />
        <Pressable
          role="link"
          style={styles.home}
          onPress={whileInFront(navigation, () => navigation.navigate("Home"))}
        >
          <Text style={styles.homeText}>{I18n.t("productReview.back_to_home")}</Text>
        </Pressable>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: "center", padding: 24, gap: 16 },
  mark: { ...glyphLook(80), marginTop: 24, color: COLOR.tavikViolet },
  thanks: { ...looks.heading, marginBottom: 16, textAlign: "center" },
  home: { minHeight: 48, justifyContent: "center" },
  homeText: { ...looks.body, ...looks.link },
});
