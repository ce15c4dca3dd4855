import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

import { colors } from "#/common/looks/colors";
import type { GiftRow } from "#/foundation/member/gifts";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { appActions } from "#/foundation/store/actions";
import { useAppDispatch } from "#/foundation/store/hooks";
import { Button } from "#/foundation/widgets/button";

import { isRedeemable } from "./giftRows";

interface RedeemButtonProps {
  row: GiftRow;
  text: string;
  style?: StyleProp<ViewStyle>;
}

/** Leads to the order form, while the gift can be had. */
export function RedeemButton({ row, text, style }: RedeemButtonProps) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const isActive = isRedeemable(row);
  const redeem = () => {
    // Tells the pages of the order whether the gift goes by post or by e-mail.
    dispatch(appActions.setGiftTypeCategory(row.item.giftTypeCategory ?? 0));
    navigation.navigate("submitOrder", { item: row });
  };
  return (
    <Button
      text={text}
      disabled={!isActive}
      style={[style, !isActive && styles.inactive]}
      textStyle={!isActive && styles.inactiveText}
      onPress={redeem}
    />
  );
}

const styles = StyleSheet.create({
  inactive: { backgroundColor: colors.card },
  inactiveText: { color: colors.faintText },
});
