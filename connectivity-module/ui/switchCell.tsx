import { memo, type ReactNode } from "react";
import { type StyleProp, StyleSheet, Switch, View, type ViewStyle } from "react-native";

import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";
import { sizes } from "#/platform/sizes";

import { ConnectivityColors } from "../vocabulary/palette";
import { TavikICInfo } from "./icons";
import { padding, TrlonIconSize, TrlonTextStyles } from "./looks";

interface SwitchCellProps {
  text: string;
  icon?: ReactNode;
  /** Below the label; the row grows with it. */
  subText?: string;
  /** Shows an info icon behind the label. */
  infoTapped?: () => void;
  /** None is off. */
  value?: boolean;
  /** The row shows `value` until the caller changes it. */
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  greyOut?: boolean;
  /** Before the switch. */
  switchText?: string;
  style?: StyleProp<ViewStyle>;
}

/** A setting that is on or off. */
export const SwitchCell = memo(function SwitchCell({
  text,
  icon,
  subText,
  infoTapped,
  value,
  onValueChange,
  disabled = false,
  greyOut = false,
  switchText,
  style,
}: SwitchCellProps) {
  return (
    <View style={[styles.cell, style]}>
      <View style={[styles.row, greyOut && styles.greyed]}>
        {icon}
        <Text
          // The switch has the same label, which would be read out twice.
          aria-hidden
          numberOfLines={2}
          style={[styles.label, switchText ? styles.besideText : null]}
        >
          {text}
        </Text>
        {infoTapped && (
          <TavikICInfo
            size={TrlonIconSize.xlarge}
            accessibilityLabel={text}
            onPress={() => {
              if (!disabled) infoTapped();
            }}
          />
        )}
        <View style={[styles.end, switchText ? styles.narrowing : null]}>
          {switchText ? (
            <Text numberOfLines={2} style={styles.switchText}>
              {switchText}
            </Text>
          ) : null}
          <Switch
            accessibilityLabel={text}
            value={value}
            onValueChange={onValueChange}
            disabled={disabled}
            trackColor={trackColors}
            ios_backgroundColor={ConnectivityColors.lightGray25}
            thumbColor={value ? on : ConnectivityColors.white}
            {...forBrowser}
            // A disabled switch has to look disabled even when its row is not greyed.
            style={[styles.switch, disabled && !greyOut && styles.greyed]}
          />
        </View>
      </View>
      {subText ? <Text style={[styles.subText, greyOut && styles.greyed]}>{subText}</Text> : null}
    </View>
  );
});

const on = ConnectivityColors.tavikBlue50;
const trackColors = { true: ConnectivityColors.tavikBlue80, false: ConnectivityColors.lightGray };
// Browsers take the colour of the thumb from this property while the switch is on.
const forBrowser = { activeThumbColor: on } as object;

const styles = StyleSheet.create({
  cell: {
    width: "100%",
    paddingHorizontal: padding.normal,
    backgroundColor: ConnectivityColors.white,
  },
  // Fades only the content: the page would show through the white background of a faded cell.
  greyed: { opacity: 0.5 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: scaleSizeW(60),
    gap: padding.xxxsmall,
  },
  label: { ...TrlonTextStyles.medium.normal, flexShrink: 1, maxWidth: scaleSizeW(270) },
  besideText: { maxWidth: scaleSizeW(180) },
  end: {
    flexDirection: "row",
    alignItems: "center",
    flexGrow: 1,
    justifyContent: "flex-end",
    gap: padding.xxxsmall,
  },
  // Lets the text before the switch shrink. The switch keeps its width.
  narrowing: { flexShrink: 1 },
  switch: { alignSelf: "center", height: sizes.switchHeight },
  switchText: {
    ...TrlonTextStyles.regular.normal,
    flexShrink: 1,
    maxWidth: scaleSizeW(150),
    color: ConnectivityColors.darkGray,
    textAlign: "right",
  },
  subText: {
    ...TrlonTextStyles.regular.xsmall,
    marginTop: -scaleSizeW(4),
    paddingBottom: padding.xsmall,
    color: ConnectivityColors.darkGray,
  },
});
