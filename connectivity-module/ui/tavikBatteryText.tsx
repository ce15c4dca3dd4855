import { memo } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

import { Text } from "#/common/widgets/text";

import { tc } from "../host/texts";
import { chargeOf } from "./batteryLevels";
import { TrlonTextStyles } from "./looks";

interface TavikBatteryTextProps {
  /** In percent. */
  batteryLevel?: number;
  size: number;
  /** Of the box around the text. */
  style?: StyleProp<ViewStyle>;
}

export const TavikBatteryText = memo(({ batteryLevel, size, style }: TavikBatteryTextProps) => (
  <View style={style}>
    <Text
      style={{
        fontFamily: TrlonTextStyles.regular.normal.fontFamily,
        fontSize: size,
        color: chargeOf(batteryLevel).color,
      }}
    >
      {batteryLevel === undefined ? tc("error.notAvailable") : `${batteryLevel}%`}
    </Text>
  </View>
));
