import { memo } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";

import imageplaceholder from "#/assets/images/imageplaceholder.png";
import { lines } from "#/common/looks/lines";
import type { GiftRow } from "#/foundation/member/gifts";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { I18n } from "#/foundation/text/I18n";

import { GiftTexts, redeemWidth } from "./giftTexts";
import { RedeemButton } from "./redeemButton";

/** A gift of the list. Long lists draw it again only when it changes. */
export const GiftBox = memo(function GiftBox({ row }: { row: GiftRow }) {
  const navigation = useAppNavigation();
  return (
    <View style={styles.box}>
      <Pressable
        role="button"
        style={styles.gift}
        onPress={() => navigation.navigate("giftDetail", { item: row })}
      >
        <Image
          source={row.img ? { uri: row.img } : imageplaceholder}
          resizeMode="contain"
          style={styles.picture}
        />
        <View style={styles.texts}>
          <GiftTexts row={row} />
        </View>
      </Pressable>
      <RedeemButton row={row} text={I18n.t("giftAndRedeem.redeem")} style={styles.redeem} />
    </View>
  );
});

const styles = StyleSheet.create({
  box: { ...lines.below, padding: 16 },
  gift: { flexDirection: "row", gap: 16 },
  picture: { width: 96, height: 96 },
  texts: { flex: 1, minHeight: 96 },
  // Beside the stock.
  redeem: { alignSelf: "flex-end", width: redeemWidth, height: 44, marginTop: -24 },
});
