import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { DualButtonToggle } from "#/connectivity-module/ui/dualButtonToggle";
import { padding, TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { FeatureSeparator } from "#/connectivity-module/ui/separators";
import {
  type DigitalNumber,
  TavikDigitalNumberIcon,
} from "#/connectivity-module/ui/tavikDigitalNumberIcon";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

import { highest, levelText } from "./torqueLevels";

interface FavouriteLevelCellProps {
  level: number;
  /** 1 while the tool offers the level, else 0. */
  flag?: number;
  onChoose: (flag: number) => void;
}

/** Whether a tool offers one of its torque levels. */
export function FavouriteLevelCell({ level, flag, onChoose }: FavouriteLevelCellProps) {
  const text = tc("toolDetail.favoriteTorqueLevels.torqueLevel", { level: levelText(level) });
  return (
    <>
      <View style={styles.row}>
        <Digit digit={level < 10 ? "OFF" : Math.floor(level / 10)} />
        <Digit digit={level === highest ? "H" : level % 10} />
        <Text style={styles.text}>{text}</Text>
        <DualButtonToggle
          accessibilityLabel={text}
          buttons={[
            { value: 0, title: tc("common.off") },
            { value: 1, title: tc("common.on") },
          ]}
          value={flag}
          onValueChange={onChoose}
        />
      </View>
      <FeatureSeparator type="table-cell" />
    </>
  );
}

const { black, lightGray25, white } = ConnectivityColors;

const Digit = ({ digit }: { digit: DigitalNumber }) => (
  <TavikDigitalNumberIcon
    number={digit}
    size={TrlonIconSize.xxlarge}
    color={black}
    backgroundColor={white}
    tickColor={lightGray25}
    style={styles.digit}
  />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    width: "100%",
    paddingVertical: padding.xxxsmall,
    paddingHorizontal: padding.normal,
    backgroundColor: white,
  },
  // The icons overlap, which moves their digits closer together.
  digit: { marginLeft: -scaleSizeW(10) },
  text: { ...TrlonTextStyles.medium.normal, flex: 1, marginLeft: scaleSizeW(4) },
});
