import { memo } from "react";
import { Image, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks, textSize } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { CampaignDetailRow } from "#/foundation/api/campaigns";
import { getCompressImage } from "#/foundation/device/pictures";
import { I18n } from "#/foundation/text/I18n";
import { scaleSizeW } from "#/platform/screen";

import { RewardChips } from "./rewardChips";
import { productRewards } from "./rewards";

interface ProductRowProps {
  row: CampaignDetailRow;
  hasRandomCash?: boolean;
  triggerEvent?: string;
}

/** All are of one height, so that a long list need not measure them. */
export const productRowHeight = textSize(140);

/** A product, and what it earns. */
export const ProductRow = memo(function ProductRow({ row, ...campaign }: ProductRowProps) {
  const { productImgUrl, segmentName, productName, productSku } = row;
  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        {productImgUrl ? (
          <Image
            source={{ uri: getCompressImage(productImgUrl, 10) }}
            resizeMode="contain"
            style={styles.image}
          />
        ) : null}
      </View>
      <View style={styles.facts}>
        <Text numberOfLines={1} style={styles.segment}>
          {segmentName}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {productName}
        </Text>
        <Text numberOfLines={1} style={styles.segment}>
          {I18n.t("hotDeals.sku", { num: productSku })}
        </Text>
        <RewardChips chips={productRewards(row, campaign)} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    ...lines.below,
    height: productRowHeight,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 16,
    overflow: "hidden",
  },
  picture: { width: scaleSizeW(80), height: scaleSizeW(80) },
  image: { width: "100%", height: "100%" },
  facts: { flex: 1 },
  segment: { ...looks.hint, color: colors.quietText },
  name: { ...looks.label, ...looks.bold },
});
