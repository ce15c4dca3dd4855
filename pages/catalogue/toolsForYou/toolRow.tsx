import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import type { CatalogueProduct } from "#/foundation/api/catalogue";
import { useDebounce } from "#/foundation/feedback/useDebounce";
import { type ProductAction, ProductActions } from "#/foundation/products/productActions";
import { RatedProduct } from "#/foundation/products/ratedProduct";
import { I18n } from "#/foundation/text/I18n";
import { Button } from "#/foundation/widgets/button";

interface ToolRowProps {
  tool: CatalogueProduct;
  actions: readonly ProductAction<CatalogueProduct>[];
  /** "Buy now" was pressed, and its answer hasn't come yet. */
  isAsked: boolean;
  onBuy: () => void;
}

/** A tool that fits the member's answers. */
export function ToolRow({ tool, actions, isAsked, onBuy }: ToolRowProps) {
  const buy = useDebounce(onBuy, 600, true, false);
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
        disabled={isAsked}
        style={[styles.buy, isAsked && styles.faint]}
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
