import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import type { CatalogueProduct } from "#/foundation/api/catalogue";
import { useReply } from "#/foundation/api/useReply";
import { useDebounce } from "#/foundation/feedback/useDebounce";
import { type ProductAction, ProductActions } from "#/foundation/products/productActions";
import { RatedProduct } from "#/foundation/products/ratedProduct";
import { I18n } from "#/foundation/text/I18n";
import { Button } from "#/foundation/widgets/button";

import { type Coupon, couponFor } from "./recommendations";

interface ToolRowProps {
  tool: CatalogueProduct;
  actions: readonly ProductAction<CatalogueProduct>[];
  /** Gets the address of the page that tells where tools are sold. */
  findDealers: () => Promise<string>;
  /** Called with what "Buy now" has brought: a coupon or, if there is none, that address. */
  onOffer: (tool: CatalogueProduct, offer: Coupon | string) => void;
}

/** A tool that fits the member's answers. */
export function ToolRow({ tool, actions, findDealers, onOffer }: ToolRowProps) {
  const { send, isWaiting } = useReply({
    ask: async () => (await couponFor(tool)) ?? findDealers(),
    onReply: (offer) => onOffer(tool, offer),
  });
  const buy = useDebounce(() => send(), 600, true, false);
  return (
    <View style={styles.card}>
      <View style={styles.section}>
        <RatedProduct isInList item={tool} />
      </View>
      <View style={styles.actions}>
        <ProductActions item={tool} actions={actions} />
      </View>
      <Button
        text={I18n.t("toolsForYou.hitTools.buyNow")}
        disabled={isWaiting}
        style={[styles.buy, isWaiting && styles.faint]}
        onPress={buy}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 10, backgroundColor: colors.ground },
  section: { ...lines.below, paddingHorizontal: 16, paddingVertical: 10 },
  actions: lines.below,
  buy: { alignSelf: "flex-end", minWidth: 120, marginHorizontal: 16, marginVertical: 10 },
  faint: { opacity: 0.2 },
});
