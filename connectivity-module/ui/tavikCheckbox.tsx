import { memo } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { fingerHeight } from "#/common/looks/touch";
import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";
import { sizes } from "#/platform/sizes";

import { ConnectivityColors } from "../vocabulary/palette";
import { TavikICCheckmark } from "./icons";
import { margin, TrlonIconSize, TrlonTextStyles } from "./looks";

interface TavikCheckboxProps {
  checked: boolean;
  /** The caller has to change `checked`: the box does not do that itself. */
  onPress: (checked: boolean) => void;
  text?: string;
  /** What is read out for a box without a text. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

export const TavikCheckbox = memo(function TavikCheckbox({
  checked,
  onPress,
  text,
  accessibilityLabel = text,
  style,
}: TavikCheckboxProps) {
  return (
    <View style={[styles.row, style]}>
      <Pressable
        role="checkbox"
        aria-checked={checked}
        accessibilityLabel={accessibilityLabel}
        onPress={() => onPress(!checked)}
        style={styles.touch}
      >
        <View style={[styles.box, checked && styles.checked]}>
          {checked && (
            <TavikICCheckmark
              size={TrlonIconSize.custom(sizes.checkMark)}
              color={ConnectivityColors.white}
            />
          )}
        </View>
      </Pressable>
      {text ? <Text style={styles.text}>{text}</Text> : null}
    </View>
  );
});

const side = scaleSizeW(24);
/** Makes the box as easy to hit as a button without moving what stands around it. */
const reach = (fingerHeight - side) / 2;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: margin.xsmall },
  touch: { padding: reach, margin: -reach },
  box: {
    width: side,
    height: side,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    backgroundColor: ConnectivityColors.tavikBlueGrey,
  },
  checked: { backgroundColor: ConnectivityColors.tavikBlue50 },
  text: { ...TrlonTextStyles.regular.normal, flexShrink: 1 },
});
