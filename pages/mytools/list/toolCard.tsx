import { memo } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";

import { logo } from "../../../assets/images";
import { colors } from "../../../common/looks/colors";
import { lines } from "../../../common/looks/lines";
import { glyphLook, looks } from "../../../common/looks/text";
import { maker } from "../../../common/text/maker";
import { Text } from "../../../common/widgets/text";
import type { RegisteredTool } from "../../../foundation/navigation/params/mytools";
import { ProductInfo } from "../../../foundation/products/productInfo";
import { useAppSelector } from "../../../foundation/store/hooks";
import { I18n } from "../../../foundation/text/I18n";
import { ButtonType, TouchableButton } from "../../../foundation/widgets/touchableButton";
import { scaleSizeW } from "../../../platform/screen";
import { showsManufacturingDate } from "../warranty";
import { OtherBrandInfo } from "./otherBrandInfo";
import { CoverInService, PurchaseAndWarranty } from "./purchaseAndWarranty";
import { RepairProgress } from "./repairProgress";
import type { ToolAction } from "./toolActions";

interface ToolCardProps {
  tool: RegisteredTool;
  /** Shows the tool's repair in the place of what can be done with it. */
  isInService: boolean;
  actions: readonly ToolAction[];
  /** The member has the tool back. */
  onResume: (tool: RegisteredTool) => void;
  onTerms: () => void;
}

/** One tool of the member's. */
export const ToolCard = memo(function ToolCard(props: ToolCardProps) {
  const { tool, isInService, actions, onResume, onTerms } = props;
  const country = useAppSelector(({ login }) => login.consumerInfo?.country);
  const isOwnBrand = tool.brand === maker;
  return (
    <View style={styles.card}>
      <View style={styles.brand}>
        {isOwnBrand ? (
          <Image
            source={logo}
            resizeMode="contain"
            accessibilityLabel={maker}
            style={styles.logo}
          />
        ) : (
          <Text style={[looks.label, looks.bold]}>{tool.brand}</Text>
        )}
        {isInService && (
          <TouchableButton
            text={I18n.t("eRepair.resume")}
            type={ButtonType.TRANSPARENT_WITH_BORDER}
            style={styles.resume}
            textStyle={looks.label}
            onPress={() => onResume(tool)}
          />
        )}
      </View>
      <View style={styles.section}>
        {isOwnBrand ? (
          <ProductInfo item={tool} showManufacturingDate={showsManufacturingDate(tool, country)} />
        ) : (
          <OtherBrandInfo tool={tool} />
        )}
      </View>
      <View style={styles.section}>
        {isInService ? (
          <CoverInService tool={tool} />
        ) : (
          <PurchaseAndWarranty tool={tool} country={country} onTerms={onTerms} />
        )}
      </View>
      {isInService && <RepairProgress tool={tool} />}
      {isOwnBrand && !isInService && (
        <View style={styles.actions}>
          {actions.map((action) => (
            <Action key={action.label} tool={tool} action={action} />
          ))}
        </View>
      )}
    </View>
  );
});

function Action({ tool, action }: { tool: RegisteredTool; action: ToolAction }) {
  const { label, glyph, press, isDue } = action;
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.action, pressed && styles.pressed]}
      onPress={() => press(tool)}
    >
      <Text aria-hidden style={styles.glyph}>
        {glyph}
      </Text>
      {isDue?.(tool) && <View testID="due" style={styles.dot} />}
      <Text numberOfLines={2} style={styles.label}>
        {I18n.t(label)}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 10, backgroundColor: colors.ground },
  brand: {
    ...lines.below,
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
  },
  // The picture has a margin of its own.
  logo: { width: scaleSizeW(70), height: 26, marginLeft: -8 },
  resume: { width: "auto", minWidth: 84, height: 44, marginVertical: 5 },
  section: { ...lines.below, paddingHorizontal: 16, paddingVertical: 10 },
  actions: { flexDirection: "row" },
  action: { flex: 1, alignItems: "center", gap: 2, paddingHorizontal: 2, paddingVertical: 8 },
  pressed: { backgroundColor: colors.tint },
  glyph: { ...glyphLook(26), color: colors.primary },
  dot: {
    position: "absolute",
    top: 8,
    left: "50%",
    marginLeft: 13,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: colors.danger,
  },
  // Not an `AdjustLabel`: five of them on each card would hold up the scrolling.
  label: {
    ...looks.hint,
    fontSize: Math.min(looks.hint.fontSize, scaleSizeW(11.5)),
    color: colors.quietText,
    textAlign: "center",
  },
});
