import { StyleSheet, View } from "react-native";

import { fingerHeight } from "#/common/looks/touch";
import { Text } from "#/common/widgets/text";
import type { Stop } from "#/connectivity-module/catalogue/settingChoices";
import { tc } from "#/connectivity-module/host/texts";
import { positionOf } from "#/connectivity-module/state/tool/choices";
import { padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TavikSlider } from "#/connectivity-module/ui/tavikSlider";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

export interface SliderCellProps {
  text?: string;
  /** For screen readers, where there is no `text`. */
  accessibilityLabel?: string;
  /** Below the label. */
  subText?: string;
  /** Unknown until the tool has told it. */
  value?: number;
  /** What can be chosen, the lowest first. */
  stops: readonly Stop[];
  disabled?: boolean;
  onChoose: (value: number) => void;
}

/** A setting of a few steps, of which the first and the last one have names. */
export function SliderCell({
  text,
  accessibilityLabel = text,
  subText,
  value,
  stops,
  disabled = false,
  onChoose,
}: SliderCellProps) {
  const values = stops.map((stop) => stop.value);
  const isUnknown = value === undefined;
  const isEnabled = !disabled && !isUnknown && values.length > 0;
  const textOf = (stop?: Stop) => (stop?.text ? tc(stop.text) : undefined);
  return (
    <View style={styles.cell}>
      <View style={!isEnabled && styles.greyed}>
        {text ? <Text style={TrlonTextStyles.medium.normal}>{text}</Text> : null}
        {subText ? <Text style={styles.subText}>{subText}</Text> : null}
      </View>
      {isUnknown ? (
        // As high as the slider.
        <View style={styles.unknown}>
          <Text style={styles.notAvailable}>{tc("error.notAvailable")}</Text>
        </View>
      ) : (
        <TavikSlider
          accessibilityLabel={accessibilityLabel}
          value={positionOf(value, values)}
          minimumValue={0}
          maximumValue={Math.max(1, values.length - 1)}
          step={1}
          textOf={(position) => textOf(stops[position])}
          minimumText={textOf(stops[0])}
          maximumText={textOf(stops.at(-1))}
          disabled={!isEnabled}
          onValueChange={(position) => {
            const chosen = values[position];
            if (chosen !== undefined) onChoose(chosen);
          }}
        />
      )}
    </View>
  );
}

const { darkGray, white } = ConnectivityColors;

const styles = StyleSheet.create({
  cell: {
    width: "100%",
    paddingTop: padding.xsmall,
    paddingHorizontal: padding.normal,
    backgroundColor: white,
  },
  greyed: { opacity: 0.5 },
  subText: { ...TrlonTextStyles.regular.small, color: darkGray },
  unknown: { minHeight: fingerHeight, alignItems: "flex-end", justifyContent: "center" },
  notAvailable: { ...TrlonTextStyles.regular.normal, color: darkGray },
});
