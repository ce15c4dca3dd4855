import { ScrollView, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { useSettled } from "#/common/widgets/useSettled";
import type { KitComponent, RegisterProductInfo } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";
import { TavikModal } from "#/foundation/widgets/tavikModal";
import { ButtonType, TouchableButton } from "#/foundation/widgets/touchableButton";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

import { ProductNormal } from "../product/productCard";
import type { Kit } from "./registrationItems";

interface KitSectionProps {
  kit: Kit;
  /** The choice can no longer be changed. */
  isLocked: boolean;
  onSelect: (isSelected: boolean, component: KitComponent) => void;
}

/** What else is in the pack, to be registered with the tool or left out. */
export function KitSection({ kit, isLocked, onSelect }: KitSectionProps) {
  if (kit.components.length === 0) return null;
  const select: typeof onSelect = (isSelected, component) => {
    if (!isLocked) onSelect(isSelected, component);
  };
  return (
    <View>
      <Text style={styles.band}>{I18n.t("registration.otherComponents")}</Text>
      {kit.components.map((component) => (
        <View key={`${component.baretool} ${component.sn}`} style={styles.component}>
          <ProductNormal
            productInfo={component}
            showSN
            showSmallText
            showProductNumber
            showDetails
            {...(component.alreadyRegistered
              ? { showRegistered: true, showWarranty: true }
              : { isSelected: kit.selected.includes(component), onSelect: select })}
          />
        </View>
      ))}
    </View>
  );
}

interface KitConfirmationProps {
  visible: boolean;
  mainTool: RegisterProductInfo;
  kit: Kit;
  onConfirm: () => void;
  onClose: () => void;
}

/** Shows all that is about to be registered together. */
export function KitConfirmation({
  visible,
  mainTool,
  kit,
  onConfirm,
  onClose,
}: KitConfirmationProps) {
  const { selected, isMainToolRegistered } = kit;
  const cancel = I18n.t("giftAndRedeem.submit_order.back");
  const products = isMainToolRegistered ? selected : [mainTool, ...selected];
  // The button that opens this scrolls with the form, and may have stood where "Confirm" does.
  const isReadable = useSettled(visible);
  const maxHeight = selected.length > 2 ? 295 : 115 * (selected.length + 1);
  return (
    <TavikModal
      visible={visible}
      title={I18n.t("registration.kit_confirm_title")}
      onBack={onClose}
      footer={() => (
        <View style={styles.buttons}>
          <TouchableButton
            text={I18n.t("profile.confirm")}
            isHeld={!isReadable}
            onPress={onConfirm}
          />
          <TouchableButton type={ButtonType.PRIMARY_INVERTED} text={cancel} onPress={onClose} />
        </View>
      )}
    >
      <Text style={styles.subtitle}>{I18n.t("registration.kit_confirm_subtitle", { cancel })}</Text>
      <ScrollView nestedScrollEnabled style={{ maxHeight: scaleSizeH(maxHeight) }}>
        {products.map((product) => (
          <View key={`${product.baretool} ${product.sn}`} style={styles.component}>
            <ProductNormal productInfo={product} showProductNumber showSmallText showSN />
          </View>
        ))}
      </ScrollView>
    </TavikModal>
  );
}

const styles = StyleSheet.create({
  band: {
    ...looks.label,
    ...looks.bold,
    paddingHorizontal: scaleSizeW(20),
    paddingVertical: 10,
    backgroundColor: colors.band,
  },
  component: { ...lines.below, paddingHorizontal: scaleSizeW(20), paddingVertical: 14 },
  subtitle: {
    ...looks.label,
    paddingHorizontal: 20,
    paddingVertical: 10,
    color: colors.quietText,
    textAlign: "center",
  },
  buttons: { padding: 20, gap: 8 },
});
