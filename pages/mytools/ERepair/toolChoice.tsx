import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { colorScale } from "#/common/looks/palettes";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { bundledFS } from "#/foundation/member/warranties";
import type { RegisteredTool } from "#/foundation/navigation/params/mytools";
import { ProductInfo } from "#/foundation/products/productInfo";
import { dateFormat } from "#/foundation/text/dates";
import { I18n } from "#/foundation/text/I18n";

import { isWarrantyValid } from "../warranty";

interface ToolChoiceProps {
  tool: RegisteredTool;
  isPicked: boolean;
  /** No further tool can be picked. */
  isFull: boolean;
  onPress: () => void;
}

export const ToolChoice = ({ tool, isPicked, isFull, onPress }: ToolChoiceProps) => (
  <Pressable
    role="checkbox"
    aria-checked={isPicked}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
  >
    <View style={[styles.mark, isPicked ? styles.picked : isFull && styles.full]}>
      {isPicked && <Text style={styles.tick}>{glyphs.tick}</Text>}
    </View>
    <View style={styles.tool}>
      <ProductInfo item={tool} />
      <WarrantyLine tool={tool} />
    </View>
  </Pressable>
);

function WarrantyLine({ tool }: { tool: RegisteredTool }) {
  const hasFullService = bundledFS(tool);
  const end = hasFullService ? tool.fsExpireDate : tool.extendExpireDate;
  return (
    <View style={styles.warranty}>
      <Text style={[styles.glyph, !isWarrantyValid(end) && styles.over]}>
        {hasFullService ? glyphs.fullService : glyphs.warrantyUntil}
      </Text>
      <Text style={styles.end}>
        {I18n.t(hasFullService ? "fullService.no_m_fs_until" : "myTools.warranty_until")}{" "}
        {dateFormat(end)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...lines.below, flexDirection: "row", alignItems: "center", gap: 12, padding: 16 },
  pressed: { backgroundColor: colors.tint },
  mark: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1.5,
    borderColor: colors.accent,
    alignItems: "center",
    justifyContent: "center",
  },
  picked: { backgroundColor: colors.accent },
  full: { borderColor: colors.off, backgroundColor: colors.off },
  tick: { ...glyphLook(12, "iconfont"), color: colors.onDark },
  tool: { flex: 1, gap: 8 },
  warranty: { flexDirection: "row", alignItems: "center", gap: 6 },
  glyph: { ...glyphLook(18, "iconfont"), color: colors.primary },
  over: { color: colorScale.TAVIK_GRAY_70 },
  end: { ...looks.label, flexShrink: 1 },
});
