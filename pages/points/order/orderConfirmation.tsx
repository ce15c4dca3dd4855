import { useState } from "react";
import { ScrollView, View } from "react-native";

import { useSettled } from "#/common/widgets/useSettled";
import { useReply } from "#/foundation/api/useReply";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { OrderBar, totalText } from "./orderBar";
import { pricedAt } from "./orderRules";
import { OrderSummary } from "./orderSummary";
import { orderPlacer } from "./placeOrder";

/** Shows the order once more, and places it. */
export function OrderConfirmation() {
  const navigation = useAppNavigation<"orderConfirmation">();
  const { item: row, addressItem: address, count } = useRouteParams<"orderConfirmation">();
  const member = useAppSelector(({ login }) => login.consumerInfo);
  const isPosted =
    useAppSelector(({ giftTypeCategory }) => giftTypeCategory.giftTypeCategory) === 1;
  const [placeOrder] = useState(orderPlacer);
  const order = useReply({
    ask: placeOrder,
    onReply: (refusal) =>
      refusal
        ? dynamicToastInfo(refusal.text, refusal.seconds)
        : navigation.navigate("orderSuccessful"),
    holdsEverything: true,
  });

  /** Nobody pays what they can't have read yet, nor a price that has just changed. */
  const isReadable = useSettled(row);
  const confirm = () => {
    const priced = pricedAt(row);
    // Show a changed price before the member pays it, and ignore the second tap of a double tap.
    if (priced !== row) {
      navigation.setParams({ item: priced });
      dynamicToastInfo(totalText(priced, count), 2, undefined, true);
    } else if (member && navigation.isFocused()) order.send({ member, row, address, count });
  };
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={I18n.t("giftAndRedeem.orderConfirmations.title")} />
      <ScrollView>
        <OrderSummary gift={row} count={count} address={address} isPosted={isPosted} />
      </ScrollView>
      <OrderBar
        row={row}
        count={count}
        text={I18n.t("giftAndRedeem.orderConfirmations.confirm")}
        disabled={!isReadable}
        onPress={confirm}
      />
    </View>
  );
}
