import { StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { replaceEmoji } from "#/foundation/format/emoji";
import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { PagedList } from "#/foundation/widgets/pagedList";
import { SearchBar } from "#/foundation/widgets/searchBar";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { type SellerRow, useSellers } from "./sellers";

/** Where a coupon can be redeemed. */
export function AvailableSellers() {
  const { id } = useRouteParams<"availableSellers">();
  // A message can switch this page to another coupon. The key then takes away the sellers of the first one.
  return <Sellers key={id} couponId={id} />;
}

function Sellers({ couponId }: { couponId: number }) {
  const { text, type, pages } = useSellers(couponId);
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("coupon.available.title")} />
      <SearchBar
        text={text}
        placeholder={I18n.t("coupon.available.placeholder")}
        clean={replaceEmoji}
        onChange={type}
      />
      <View style={styles.list}>
        <PagedList
          // A key for each of the two lists, so that one doesn't take over where the other was scrolled to.
          key={text === "" ? "all" : "found"}
          pages={pages}
          data={pages.rows}
          keyExtractor={({ key }) => key}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          renderItem={({ item }) => <Seller seller={item} />}
        />
        {pages.isLoading && <Loading />}
      </View>
    </View>
  );
}

const Seller = ({ seller: { name, address, phone, onlineStore } }: { seller: SellerRow }) => (
  <View style={styles.seller}>
    <Text aria-hidden style={styles.mark}>
      {glyphs.store}
    </Text>
    <View style={styles.facts}>
      <Text style={styles.name}>{name}</Text>
      {address !== "" && <Text style={styles.fact}>{address}</Text>}
      {phone !== "" && <Text style={[styles.fact, styles.contact]}>{phone}</Text>}
      {onlineStore !== "" && (
        <Text style={[styles.fact, styles.contact, styles.onlineStore]}>{onlineStore}</Text>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  seller: { ...lines.below, flexDirection: "row", gap: 12, padding: 16 },
  mark: { ...glyphLook(24, "iconfont"), color: colors.faintText },
  facts: { flex: 1, gap: 2 },
  name: { ...looks.body, ...looks.bold },
  fact: { ...looks.label, color: colors.quietText },
  contact: { color: colors.primary },
  onlineStore: { ...looks.bold, fontStyle: "italic" },
});
