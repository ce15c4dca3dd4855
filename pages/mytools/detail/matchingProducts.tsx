import { Image, Pressable, StyleSheet, View } from "react-native";

import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { eventCategoryObject, eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import type { MatchingProduct } from "#/foundation/api/products";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { I18n } from "#/foundation/text/I18n";
import { scaleSizeW, windowWidth } from "#/platform/screen";

/** Vacuums and adapters for a product. A press on one replaces the details on this page by its own. */
export function MatchingProducts({ products }: { products: readonly MatchingProduct[] }) {
  const navigation = useAppNavigation();
  const open = ({ productName, baretoolNum, img_url: productImage, segment }: MatchingProduct) => {
    onTrackEvent(eventNameObject.tools_for_you.hitTools.turnToDetailVacuumAndAdapter, {
      category: eventCategoryObject.toolsForYou,
      label: productName,
    });
    const toolData = { productName, baretoolNum, productImage, segmentName: segment?.name };
    navigation.navigate("productDetail", { toolData });
  };
  return (
    <View style={styles.section}>
      <Text style={styles.title}>{I18n.t("productDetail.recommended")}</Text>
      <Text style={styles.title}>{I18n.t("productDetail.vacuumAndAdapter")}</Text>
      <View style={styles.grid}>
        {products.map((product) => (
          <Pressable
            key={product.baretoolNum}
            role="link"
            style={styles.product}
            onPress={() => open(product)}
          >
            <Image source={{ uri: product.img_url }} resizeMode="contain" style={styles.picture} />
            <Text style={styles.name}>{product.productName}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const gap = scaleSizeW(15);

const styles = StyleSheet.create({
  section: { paddingTop: 16 },
  title: { ...looks.heading, textAlign: "center" },
  grid: { flexDirection: "row", flexWrap: "wrap", gap, padding: gap },
  product: {
    width: Math.floor((windowWidth - 3 * gap) / 2),
    minHeight: scaleSizeW(180),
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
  },
  picture: { width: scaleSizeW(80), height: scaleSizeW(100) },
  name: { ...looks.label, ...looks.bold, textAlign: "center" },
});
