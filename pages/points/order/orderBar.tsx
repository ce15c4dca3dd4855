import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { getGiftPoints, type GiftRow } from "#/foundation/member/gifts";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Button } from "#/foundation/widgets/button";

interface OrderBarProps {
  row: GiftRow;
  count: number;
  text: string;
  /** Grey, but it can be pressed: the page then tells what is missing. */
  isPale?: boolean;
  /** Takes no press yet. */
  disabled?: boolean;
  onPress: () => void;
}

export const totalText = (row: GiftRow, count: number) =>
  `${I18n.t("giftAndRedeem.submit_order.total_points")} ${row.points === undefined ? "" : getGiftPoints(row, count)}`;

/** At the foot of the order's pages: what it costs, and the way on. */
export function OrderBar({ row, count, text, isPale = false, disabled, onPress }: OrderBarProps) {
  return (
    <View style={[globalStyleSheet.foot, styles.bar]}>
      <View style={styles.total}>
        <AdjustLabel text={totalText(row, count)} style={styles.points} />
      </View>
      <Button
        text={text}
        style={[styles.button, isPale && styles.pale]}
        textStyle={isPale && styles.paleText}
        disabled={disabled}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // On a narrow phone the total has a line of its own, where it stays readable.
  bar: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  total: { flexGrow: 1, maxWidth: "100%" },
  points: { ...looks.label, ...looks.bold },
  button: { flexGrow: 1, minWidth: 128 },
  pale: { backgroundColor: colors.card },
  paleText: { color: colors.faintText },
});
