import { memo } from "react";
import { Image, ImageBackground, Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import ambril from "#/assets/images/ambril.png";
import giftAndRedeemBack from "#/assets/images/giftAndRedeemBack.png";
import giftStar from "#/assets/images/giftStar.png";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks, textSize } from "#/common/looks/text";
import { dash } from "#/common/text/dash";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import { usNumberFormat } from "#/foundation/format/numbers";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { I18n } from "#/foundation/text/I18n";

import type { Balances } from "../balance/useBalances";

/** What the member can spend, and the rules for it. */
export const BalanceCard = memo(function BalanceCard({ points, ambrilPoints }: Balances) {
  const navigation = useAppNavigation();
  return (
    <ImageBackground source={giftAndRedeemBack} imageStyle={styles.ground} style={styles.card}>
      <View style={styles.left}>
        <Image source={giftStar} style={styles.star} />
        <Pressable
          role="button"
          style={styles.policy}
          onPress={() => navigation.navigate("clause", { type: "redeem" })}
        >
          <View style={styles.pill}>
            <Text aria-hidden style={styles.tip}>
              {glyphs.tip}
            </Text>
            <AdjustLabel text={I18n.t("giftAndRedeem.redeem_policy")} style={styles.policyText} />
          </View>
        </Pressable>
      </View>
      <View style={styles.balances}>
        <View style={styles.amounts}>
          <Text style={styles.programme}>{I18n.t("ambril.normal")}</Text>
          <Text style={styles.amount}>{usNumberFormat(points) ?? dash}</Text>
          <Text style={styles.programme}>{I18n.t("ambril.ambril")}</Text>
          <Text style={styles.amount}>{usNumberFormat(ambrilPoints) ?? dash}</Text>
        </View>
        <Image source={ambril} style={styles.logo} />
      </View>
    </ImageBackground>
  );
});

const styles = StyleSheet.create({
  ground: { width: "100%", height: "100%" },
  card: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 8 },
  left: { flex: 1, alignItems: "center" },
  star: { width: 48, height: 48 },
  policy: { minHeight: 44, maxWidth: "100%", justifyContent: "center" },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: colors.ground,
  },
  tip: { ...glyphLook(13), color: colors.primary },
  policyText: { ...looks.hint, fontSize: textSize(12), flexShrink: 1, color: colors.primary },
  balances: {
    flex: 1.3,
    flexDirection: "row",
    alignItems: "flex-end",
    paddingVertical: 8,
    paddingLeft: 20,
    paddingRight: 12,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    backgroundColor: colors.primary,
  },
  amounts: { flex: 1 },
  programme: { ...looks.hint, color: colors.onDark },
  amount: { ...looks.heading, color: colors.onDark },
  logo: { width: 33, height: 31.5 },
});
