import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import {
  getMembershipDayDiscountHtml,
  getRedeemStockHtml,
  getRedeemValidityHtml,
  type GiftRow,
  membershipDayPrice,
  renderPointAndAmbrilPoint,
} from "#/foundation/member/gifts";

/** The width of the button at the end of a gift's last line in the list. */
export const redeemWidth = 104;

interface GiftTextsProps {
  row: GiftRow;
  /** On a page of its own, with its whole name. */
  isLarge?: boolean;
}

/** What a gift is called, until when it can be had, what it costs and how many are left. */
export function GiftTexts({ row, isLarge = false }: GiftTextsProps) {
  const isDiscounted = membershipDayPrice(row) !== undefined;
  return (
    <View style={styles.texts}>
      <Text
        numberOfLines={isLarge ? undefined : 2}
        style={isLarge ? looks.title : [looks.body, looks.medium]}
      >
        {row.productName}
      </Text>
      {getRedeemValidityHtml(row)}
      {getMembershipDayDiscountHtml(row)}
      {row.points !== undefined && (
        <Text style={[styles.price, isDiscounted && styles.former]}>
          {renderPointAndAmbrilPoint(row.item.giftTypeSubCategory, row.points)}
        </Text>
      )}
      <View style={!isLarge && styles.besideButton}>
        {getRedeemStockHtml(row.availableAmount, isLarge ? 300 : 150)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 4 },
  besideButton: { minHeight: 24, paddingRight: redeemWidth + 8 },
  price: { ...looks.label, ...looks.bold, color: colors.primary },
  former: { ...looks.regular, textDecorationLine: "line-through" },
});
