import { memo } from "react";
import { Image, StyleSheet, View } from "react-native";

import logo from "#/assets/images/logo.png";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { maker } from "#/common/text/maker";
import { Text } from "#/common/widgets/text";
import type { RegisteredTool } from "#/foundation/navigation/params/mytools";
import { type ProductAction, ProductActions } from "#/foundation/products/productActions";
import { ProductInfo } from "#/foundation/products/productInfo";
import { useAppSelector } from "#/foundation/store/hooks";
import { I18n } from "#/foundation/text/I18n";
import { ButtonType, TouchableButton } from "#/foundation/widgets/touchableButton";
import { scaleSizeW } from "#/platform/screen";

import { showsManufacturingDate } from "../warranty";
import { OtherBrandInfo } from "./otherBrandInfo";
import { CoverInService, PurchaseAndWarranty } from "./purchaseAndWarranty";
import { RepairProgress } from "./repairProgress";

interface ToolCardProps {
  tool: RegisteredTool;
  /** Shows the progress of the repair in place of the tool's buttons. */
  isInService: boolean;
  actions: readonly ProductAction<RegisteredTool>[];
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
      {isOwnBrand && !isInService && <ProductActions item={tool} actions={actions} />}
    </View>
  );
});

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
});
