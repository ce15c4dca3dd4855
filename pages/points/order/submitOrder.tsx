import { useState } from "react";
import { Image, Pressable, ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import imageplaceholder from "#/assets/images/imageplaceholder.png";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { showAlert } from "#/common/overlays/alert";
import { LiveRegion } from "#/common/widgets/liveRegion";
import { Text } from "#/common/widgets/text";
import type { ShippingAddress } from "#/foundation/api/shippingAddresses";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { getGiftPoints, getRedeemStockHtml } from "#/foundation/member/gifts";
import type { RouteParams } from "#/foundation/navigation/routeParams";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import { showHint } from "#/foundation/overlays/showHint";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { PlaceIcon } from "#/foundation/widgets/icons";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { announce } from "#/platform/announce";

import { OrderBar } from "./orderBar";
import { obstacleTo, pricedAt } from "./orderRules";
import { onlyLeft } from "./placeOrder";
import { Recipient } from "./recipient";

/** Asks how many of a gift are ordered, and where they go. */
export function SubmitOrder() {
  const order = useRouteParams<"submitOrder">();
  // A message can switch this page to another gift. The key then begins its count anew.
  return <OrderForm key={order.item.item.id} {...order} />;
}

function OrderForm({ item: row, addressItem: address }: RouteParams["submitOrder"]) {
  const navigation = useAppNavigation();
  const { giftTypeCategory, points, ambrilPoints } = useAppSelector(
    (state) => state.giftTypeCategory,
  );
  const [count, setCount] = useState(1);
  /** How often the member tried to go on without an address. */
  const [timesMissed, setTimesMissed] = useState(0);
  if (address && timesMissed > 0) setTimesMissed(0);
  const hint = timesMissed > 0 ? I18n.t("giftAndRedeem.submit_order.address_missed") : undefined;

  const tellStock = () => showHint(onlyLeft(row.availableAmount ?? 0), 1);
  const redeem = () => {
    const priced = pricedAt(row);
    const order = { row: priced, count, hasAddress: address !== undefined, points, ambrilPoints };
    switch (obstacleTo(order)) {
      case "stock":
        return tellStock();
      case "address":
        return setTimesMissed(timesMissed + 1);
      case "price":
        return dynamicToastInfo(I18n.t("giftAndRedeem.orderConfirmations.failed"), 1);
      case "balance":
        return showAlert({
          message: I18n.t("giftAndRedeem.submit_order.tips"),
          buttons: [
            {
              text: I18n.t("giftAndRedeem.submit_order.back"),
              onPress: () => navigation.navigate("GiftList"),
            },
            { text: I18n.t("giftAndRedeem.submit_order.close"), cancel: true },
          ],
        });
      case undefined:
        if (address)
          navigation.navigate("orderConfirmation", { item: priced, addressItem: address, count });
    }
  };
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={I18n.t("giftAndRedeem.submit_order.title")} />
      <ScrollView style={styles.page}>
        <AddressBlock
          address={address}
          isPosted={giftTypeCategory === 1}
          onPress={() => navigation.navigate("deliveryAddress")}
        />
        <View style={styles.gift}>
          <Image
            source={row.img ? { uri: row.img } : imageplaceholder}
            resizeMode="contain"
            style={styles.picture}
          />
          <View style={styles.texts}>
            <Text numberOfLines={2} style={[looks.body, looks.medium]}>
              {row.productName}
            </Text>
            {row.points !== undefined && <Text style={styles.price}>{getGiftPoints(row, 1)}</Text>}
            {getRedeemStockHtml(row.availableAmount, 150)}
            <Stepper
              count={count}
              available={row.availableAmount}
              onChange={setCount}
              onNoneLeft={tellStock}
            />
          </View>
        </View>
      </ScrollView>
      <LiveRegion text={hint} times={timesMissed}>
        {hint !== undefined && (
          <View style={styles.hint}>
            <Text style={looks.label}>{hint}</Text>
            <View style={styles.arrow} />
          </View>
        )}
      </LiveRegion>
      <OrderBar
        row={row}
        count={count}
        text={I18n.t("giftAndRedeem.gift_detail.redeem_now")}
        isPale={!address}
        onPress={whenFocused(navigation, redeem)}
      />
    </View>
  );
}

interface AddressBlockProps {
  address?: ShippingAddress;
  isPosted: boolean;
  onPress: () => void;
}

function AddressBlock({ address, isPosted, onPress }: AddressBlockProps) {
  const { select_info1, click_here, select_info2 } = I18n.t("giftAndRedeem.submit_order");
  return (
    <Pressable role="button" style={styles.address} onPress={onPress}>
      <PlaceIcon fill={colors.primary} width={24} height={24} />
      <View style={styles.recipient}>
        {address ? (
          <Recipient address={address} isPosted={isPosted} />
        ) : (
          <Text style={looks.label}>
            {select_info1}
            <Text style={looks.link}>{click_here}</Text>
            {select_info2}
          </Text>
        )}
      </View>
      <Text aria-hidden style={styles.glyph}>
        {glyphs.forward}
      </Text>
    </Pressable>
  );
}

interface StepperProps {
  count: number;
  /** If the stock is unknown, only `highest` ends the count. */
  available?: number;
  onChange: (count: number) => void;
  onNoneLeft: () => void;
}

const highest = 999;

function Stepper({ count, available = Infinity, onChange, onNoneLeft }: StepperProps) {
  const change = (next: number) => {
    onChange(next);
    announce(String(next));
  };
  const add = () => {
    if (count >= highest) return;
    if (count >= available) onNoneLeft();
    else change(count + 1);
  };
  return (
    <View style={styles.stepper}>
      <Step text="-" isPale={count === 1} onPress={() => count > 1 && change(count - 1)} />
      <LiveRegion>
        <Text style={styles.count}>{count}</Text>
      </LiveRegion>
      <Step text="+" isPale={count === available} onPress={add} />
    </View>
  );
}

const Step = ({
  text,
  isPale,
  onPress,
}: {
  text: string;
  isPale: boolean;
  onPress: () => void;
}) => (
  <Pressable role="button" style={[styles.step, isPale && styles.paleStep]} onPress={onPress}>
    <Text style={styles.sign}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  address: {
    ...lines.below,
    minHeight: 72,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 16,
  },
  glyph: { ...glyphLook(20), color: colors.primary },
  recipient: { flex: 1 },
  gift: { ...lines.below, flexDirection: "row", gap: 16, padding: 16 },
  picture: { width: 96, height: 96 },
  texts: { flex: 1, gap: 4 },
  price: { ...looks.label, ...looks.bold, color: colors.primary },
  stepper: { flexDirection: "row", alignItems: "center", alignSelf: "flex-end", marginTop: 8 },
  step: {
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.primary,
  },
  paleStep: { backgroundColor: colors.off },
  sign: { ...looks.heading, color: colors.onDark },
  count: { ...looks.body, minWidth: 48, textAlign: "center" },
  hint: {
    alignSelf: "flex-end",
    maxWidth: 260,
    marginRight: 16,
    marginBottom: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.frame,
    backgroundColor: colors.ground,
  },
  arrow: {
    position: "absolute",
    right: 56,
    bottom: -7,
    width: 12,
    height: 12,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.frame,
    backgroundColor: colors.ground,
    transform: [{ rotate: "45deg" }],
  },
});
