import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook } from "#/common/looks/text";
import { showAlert } from "#/common/overlays/alert";
import { Text } from "#/common/widgets/text";
import { type ShippingAddress, shippingAddressApi } from "#/foundation/api/shippingAddresses";
import { singlePage, usePages } from "#/foundation/api/usePages";
import { changePage } from "#/foundation/navigation/changePage";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import { showHint } from "#/foundation/overlays/showHint";
import { traitsOf } from "#/foundation/settings/countries";
import { useAppSelector } from "#/foundation/store/hooks";
import type { ConsumerInfo } from "#/foundation/store/records";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n, type TextKey } from "#/foundation/text/I18n";
import { Button } from "#/foundation/widgets/button";
import { Loading } from "#/foundation/widgets/loading";
import { PagedList } from "#/foundation/widgets/pagedList";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { Recipient } from "../order/recipient";
import { addressOfProfile, obstacleTo } from "./addressChoice";

/** Where the gift that is being ordered can go. */
export function DeliveryAddress() {
  const member = useAppSelector(({ login }) => login.consumerInfo);
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={I18n.t("giftAndRedeem.delivery_address.title")} />
      {member && <Addresses member={member} />}
    </View>
  );
}

/** Returns nothing for an address that was deleted. */
type AddressChange = (address: ShippingAddress) => ShippingAddress | undefined;

const keyOf = ({ id = "" }: ShippingAddress) => id;

function Addresses({ member }: { member: ConsumerInfo }) {
  const navigation = useAppNavigation();
  const isPostalGift = useAppSelector((state) => state.giftTypeCategory.giftTypeCategory === 1);
  const { needsTaxNumberForGifts } = traitsOf(member.country);
  /** Changes the address in the order that is being prepared as well. */
  const changeOrder = (change: AddressChange) =>
    changePage(navigation, "submitOrder", ({ addressItem }) => ({
      addressItem: addressItem && change(addressItem),
    }));
  const addresses = usePages({
    load: async () => singlePage((await shippingAddressApi.getShippingAddress()).data.data),
    keyOf,
    onPage: ({ rows }) => changeOrder(({ id }) => rows.find((row) => row.id === id)),
    onReturn: "refresh",
    isSilent: true,
  });

  const edit = (item: ShippingAddress) =>
    navigation.navigate("newAddress", {
      item,
      // Change the rows, too: if the list can't be reloaded, it would offer the old address.
      onChange: (saved) => {
        const change: AddressChange = (address) =>
          address.id === item.id ? saved && { ...address, ...saved } : address;
        addresses.changeRows((rows) => rows.flatMap((row) => change(row) ?? []));
        changeOrder(change);
      },
    });
  const warn = (message: TextKey, onOk: () => void) =>
    showAlert({
      message: I18n.t(message),
      buttons: [
        { text: I18n.t("common.cancel"), cancel: true },
        { text: I18n.t("common.ok"), onPress: onOk },
      ],
    });
  const askForEmail = () =>
    warn("giftAndRedeem.delivery_address.email_warn", () => navigation.navigate("profile"));

  const choose = (address: ShippingAddress) => {
    switch (obstacleTo(address, member, isPostalGift)) {
      case "incomplete":
        return showHint(I18n.t("giftAndRedeem.delivery_address.tips"), 6);
      case "noEmail":
        return askForEmail();
      case "noTaxNumber":
        return warn("giftAndRedeem.delivery_address.cpf_warn", () => edit(address));
      case undefined:
        return navigation.returnTo("submitOrder", { addressItem: address });
    }
  };
  const add = () => {
    if (!needsTaxNumberForGifts) navigation.navigate("newAddress");
    else if (member.email) edit(addressOfProfile(member));
    else askForEmail();
  };

  return (
    <View style={styles.page}>
      <PagedList
        style={styles.page}
        pages={addresses}
        data={addresses.rows}
        keyExtractor={(address) => String(keyOf(address))}
        renderItem={({ item: address }) => (
          <View style={styles.row}>
            <Pressable
              role="button"
              style={({ pressed }) => [styles.address, pressed && styles.pressed]}
              onPress={whenFocused(navigation, () => choose(address))}
            >
              <Recipient address={address} isPosted={isPostalGift} />
            </Pressable>
            <Pressable
              role="button"
              accessibilityLabel={I18n.t("giftAndRedeem.new_address.title2")}
              style={({ pressed }) => [styles.edit, pressed && styles.pressed]}
              onPress={() => edit(address)}
            >
              <Text style={styles.pencil}>{glyphs.edit}</Text>
            </Pressable>
          </View>
        )}
      />
      <View style={globalStyleSheet.foot}>
        <Button text={I18n.t("giftAndRedeem.delivery_address.add_new_address")} onPress={add} />
      </View>
      {addresses.underWay && addresses.underWay !== "pull" && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { ...lines.below, flexDirection: "row" },
  address: { flex: 1, minHeight: 64, justifyContent: "center", padding: 16 },
  pressed: { backgroundColor: colors.tint },
  edit: { width: 56, alignItems: "center", justifyContent: "center" },
  pencil: { ...glyphLook(20), color: colors.primary },
});
