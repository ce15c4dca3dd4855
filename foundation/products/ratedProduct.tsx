import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";

import { I18n } from "../text/I18n";
import { StarRating } from "../widgets/starRating";
import { ProductPicture } from "./productPicture";

interface RatedProductProps {
  item: {
    imgUrl?: string | null;
    segmentName?: string | null;
    productName?: string;
    /** Average stars. */
    rating?: number;
    reviews?: number | null;
  };
  /** Loads a smaller copy of the picture. */
  isInList?: boolean;
}

/** A product in the catalogue, with its rating. */
export const RatedProduct = ({ item, isInList = false }: RatedProductProps) => (
  <View style={styles.row}>
    {item.imgUrl ? (
      <ProductPicture
        address={item.imgUrl}
        quality={isInList ? 20 : undefined}
        isInList={isInList}
        style={styles.box}
      />
    ) : (
      <View style={styles.box} />
    )}
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.fact}>
        {item.segmentName}
      </Text>
      <Text numberOfLines={1} style={looks.heading}>
        {item.productName}
      </Text>
      <View style={styles.rating}>
        <StarRating disabled rating={item.rating ?? 0} starSize={14} />
        <Text style={styles.fact}>{`${item.reviews ?? 0} ${I18n.t("myTools.reviews")}`}</Text>
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  box: { width: scaleSizeW(75), height: scaleSizeW(75) },
  texts: { flex: 1 },
  fact: { ...looks.label, color: colors.quietText },
  rating: { flexDirection: "row", alignItems: "center", gap: 8 },
});
