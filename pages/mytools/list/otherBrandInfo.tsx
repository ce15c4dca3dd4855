import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { ConsumerTool } from "#/foundation/api/myTools";
import { ProductPicture } from "#/foundation/products/productPicture";
import { I18n } from "#/foundation/text/I18n";
import { scaleSizeW } from "#/platform/screen";

/** Like `ProductInfo`, for tools of other makers. */
export function OtherBrandInfo({ tool }: { tool: ConsumerTool }) {
  const { name, baretoolNum, serialNum, toolImage } = tool;
  return (
    <View style={styles.row}>
      {toolImage ? (
        <ProductPicture address={toolImage} quality={20} isInList style={styles.box} />
      ) : (
        <View style={styles.box} />
      )}
      <View style={styles.texts}>
        <Text numberOfLines={2} style={looks.heading}>
          {name}
        </Text>
        {baretoolNum ? (
          <Text numberOfLines={1} style={styles.fact}>
            {`${I18n.t("nonTavikTools.product_num")}:${baretoolNum}`}
          </Text>
        ) : null}
        {serialNum ? (
          <Text style={styles.fact}>{I18n.t("myTools.sn_prop") + serialNum}</Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  box: { width: scaleSizeW(75), height: scaleSizeW(75) },
  texts: { flex: 1 },
  fact: { ...looks.label, color: colors.quietText },
});
