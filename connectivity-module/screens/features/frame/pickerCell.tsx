import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

import { useWheel } from "./useWheel";

interface PickerCellProps {
  text: string;
  /** Below the label. */
  subText?: string;
  icon?: ReactNode;
  /** Unknown until the tool has told it. */
  value?: number;
  /**
   * Where the wheel starts while the value is unknown. Without `first`, the row can't be changed until the value is
   * known.
   */
  first?: number;
  /** What can be chosen, in the order of the wheel. */
  values: readonly number[];
  textOf: (value: number) => string;
  /** For a wheel whose texts differ from that of the row. */
  wheelTextOf?: (value: number) => string;
  disabled?: boolean;
  onChoose: (value: number) => void;
}

/** A number that is set with a wheel. */
export function PickerCell({
  text,
  subText,
  icon,
  value,
  first,
  values,
  textOf,
  wheelTextOf = textOf,
  disabled = false,
  onChoose,
}: PickerCellProps) {
  const chosen = value ?? first;
  const isEnabled = !disabled && chosen !== undefined && values.length > 0;
  const openWheel = useWheel(isEnabled);
  const choose = () => {
    if (chosen !== undefined)
      openWheel({ title: text, values, textOf: wheelTextOf, chosen, onChoose });
  };
  return (
    <TouchableOpacity role="button" disabled={!isEnabled} onPress={choose} style={styles.row}>
      {icon}
      <View style={[styles.texts, !isEnabled && styles.greyed]}>
        <Text style={TrlonTextStyles.medium.normal}>{text}</Text>
        {subText ? <Text style={styles.subText}>{subText}</Text> : null}
      </View>
      <Text style={[styles.value, !isEnabled && styles.unchangeable]}>
        {value === undefined ? tc("error.notAvailable") : textOf(value)}
      </Text>
    </TouchableOpacity>
  );
}

const { darkGray, tavikBlue50, white } = ConnectivityColors;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    width: "100%",
    minHeight: scaleSizeW(64),
    gap: padding.xxxsmall,
    paddingVertical: padding.xxxsmall,
    paddingHorizontal: padding.normal,
    backgroundColor: white,
  },
  texts: { flex: 1 },
  greyed: { opacity: 0.5 },
  subText: { ...TrlonTextStyles.regular.small, color: darkGray },
  value: {
    ...TrlonTextStyles.medium.normal,
    flexShrink: 1,
    maxWidth: "50%",
    color: tavikBlue50,
    textAlign: "right",
  },
  unchangeable: { color: darkGray },
});
