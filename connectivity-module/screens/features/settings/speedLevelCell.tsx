import { StyleSheet, TouchableOpacity, View } from "react-native";

import { fingerHeight } from "#/common/looks/touch";
import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { positionOf } from "#/connectivity-module/state/tool/choices";
import { padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { ReleaseSlider } from "#/connectivity-module/ui/releaseSlider";
import { TavikDigitalNumberIcon } from "#/connectivity-module/ui/tavikDigitalNumberIcon";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

import { useWheel } from "../frame/useWheel";
import { stepRpm } from "./speedLevels";

interface SpeedLevelCellProps {
  /** As the tool's own display counts, from 1 on. */
  level: number;
  rpm: number;
  isCustomised: boolean;
  /** What the level can be set to, the slowest first. */
  speeds: readonly number[];
  disabled: boolean;
  onChoose: (rpm: number) => void;
}

/** How fast a grinder runs at one of its levels, set with a slider or exactly with a wheel. */
export function SpeedLevelCell({
  level,
  rpm,
  isCustomised,
  speeds,
  disabled,
  onChoose,
}: SpeedLevelCellProps) {
  const openWheel = useWheel(!disabled);
  const name = `${tc("toolDetail.favoriteMode.speedLevel.title")} ${level}`;
  return (
    <View style={styles.row}>
      <TavikDigitalNumberIcon number={level} color={isCustomised ? lightBlue : white} />
      <View style={styles.slider}>
        <ReleaseSlider
          accessibilityLabel={name}
          value={speeds[positionOf(rpm, speeds)] ?? rpm}
          minimumValue={speeds[0] ?? rpm}
          maximumValue={speeds.at(-1) ?? rpm}
          step={stepRpm}
          disabled={disabled}
          color={lightBlue}
          onValueChange={onChoose}
        />
      </View>
      <TouchableOpacity
        role="button"
        disabled={disabled}
        onPress={() =>
          openWheel({ title: name, values: speeds, textOf: String, chosen: rpm, onChoose })
        }
        style={styles.value}
      >
        <Text style={[styles.rpm, disabled && styles.unchangeable]}>{rpm}</Text>
      </TouchableOpacity>
    </View>
  );
}

const { darkGray, lightBlue, tavikBlue50, white } = ConnectivityColors;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    width: "100%",
    gap: padding.xxxsmall,
    paddingVertical: padding.xxxsmall,
    paddingHorizontal: padding.normal,
    backgroundColor: white,
  },
  slider: { flex: 1, justifyContent: "center", height: fingerHeight },
  value: { minWidth: scaleSizeW(56), minHeight: fingerHeight, justifyContent: "center" },
  rpm: { ...TrlonTextStyles.medium.normal, color: tavikBlue50, textAlign: "right" },
  unchangeable: { color: darkGray },
});
