import { Image, StyleSheet, View } from "react-native";

import imageplaceholder from "#/assets/images/imageplaceholder.png";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import { usNumberHabletoFix } from "#/foundation/format/numbers";
import { getGiftPoints, type GiftRow, type Priced } from "#/foundation/member/gifts";
import { I18n } from "#/foundation/text/I18n";

import { Forecast } from "./forecast";
import { Recipient } from "./recipient";

interface OrderSummaryProps {
  gift: Priced & Pick<GiftRow, "productName" | "img">;
  count: number;
  address: Parameters<typeof Recipient>[0]["address"];
  isPosted: boolean;
  /** The order stands: with its total, and with when it will arrive. */
  isPlaced?: boolean;
  forecast?: string | null;
}

/** What is ordered, and who gets it. */
export function OrderSummary(props: OrderSummaryProps) {
  const { gift, count, address, isPosted, isPlaced = false, forecast } = props;
  const price = `${getGiftPoints(gift, 1)} x${usNumberHabletoFix(count)}`;
  const { deliver_to, delivered_to } = I18n.t("giftAndRedeem.orderConfirmations");
  return (
    <View style={styles.summary}>
      <View style={styles.gift}>
        <Image
          source={gift.img ? { uri: gift.img } : imageplaceholder}
          resizeMode="contain"
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={[looks.body, looks.medium]}>
            {gift.productName}
          </Text>
          {isPlaced ? (
            <View style={styles.prices}>
              <View style={styles.half}>
                <AdjustLabel text={price} style={styles.each} />
              </View>
              <Text style={styles.total}>{getGiftPoints(gift, count)}</Text>
            </View>
          ) : (
            <Text style={looks.label}>{price}</Text>
          )}
        </View>
      </View>
      {forecast ? <Forecast key={forecast} text={forecast} /> : null}
      <View style={styles.address}>
        <Text style={styles.label}>{isPlaced ? delivered_to : deliver_to}</Text>
        <Recipient address={address} isPosted={isPosted} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { padding: 16, gap: 12, backgroundColor: colors.ground },
  gift: { flexDirection: "row", gap: 16 },
  picture: { width: 80, height: 80 },
  texts: { flex: 1, justifyContent: "space-between", gap: 8 },
  prices: { flexDirection: "row", alignItems: "center", gap: 8 },
  half: { flex: 1 },
  each: { ...looks.label, color: colors.quietText },
  total: { ...looks.label, ...looks.bold, flexShrink: 1, color: colors.primary },
  address: { ...lines.above, paddingTop: 12, gap: 4 },
  label: { ...looks.label, color: colors.quietText },
});
