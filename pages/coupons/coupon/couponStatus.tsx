import { StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { COLOR } from "#/common/looks/palettes";
import { glyphLook } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Outcome } from "#/foundation/widgets/outcome";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

/** Thanks for a coupon that was redeemed a moment ago. */
export function CouponStatus() {
  const navigation = useAppNavigation();
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("coupon.redeem.success")} />
      <Outcome
        picture={
          <Text aria-hidden style={styles.mark}>
            {glyphs.success}
          </Text>
        }
        headline={I18n.t("coupon.redeem.thanks")}
        next={[
          {
            text: I18n.t("coupon.redeem.register"),
            onPress: whenFocused(navigation, () => navigation.push("scan", { fromCoupon: true })),
          },
          {
            text: I18n.t("coupon.redeem.redeem"),
            onPress: () => navigation.navigate("coupon"),
          },
        ]}
        onGoHome={() => navigation.navigate("Home")}
      />
    </View>
  );
}

const styles = StyleSheet.create({ mark: { ...glyphLook(80), color: COLOR.tavikViolet } });
