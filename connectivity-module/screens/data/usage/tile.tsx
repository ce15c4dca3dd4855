import { memo, type ReactNode } from "react";
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View } from "react-native";
import type { ViewStyle } from "react-native";

import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { formatNumber } from "#/connectivity-module/host/numbers";
import { padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import {
  type ConnectivityColor,
  ConnectivityColors,
} from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

export interface TileProps {
  /** Behind the icon. */
  color: ConnectivityColor;
  icon: ReactNode;
  name: string;
  value: number | string;
  style?: StyleProp<ViewStyle>;
}

/** A count with its name and a round sign. */
export const Tile = memo(({ color, icon, name, value, style }: TileProps) => (
  <View style={[styles.tile, style]}>
    <View style={[styles.badge, { backgroundColor: ConnectivityColors[color] }]}>{icon}</View>
    <View style={styles.texts}>
      <AdjustLabel
        text={name.replace(/\s+/g, " ")}
        numberOfLines={2}
        style={TrlonTextStyles.regular.xsmall}
      />
      <AdjustLabel
        text={typeof value === "string" ? value : String(formatNumber(value))}
        style={TrlonTextStyles.bold.large}
      />
    </View>
  </View>
));

interface TileSignProps {
  picture: ImageSourcePropType;
  color: ConnectivityColor;
}

export const TileSign = ({ picture, color }: TileSignProps) => (
  <Image source={picture} tintColor={ConnectivityColors[color]} style={styles.sign} />
);

const side = scaleSizeW(40);

const styles = StyleSheet.create({
  tile: { flexDirection: "row", alignItems: "center" },
  badge: {
    width: side,
    height: side,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: side / 2,
  },
  texts: { width: scaleSizeW(90), paddingLeft: padding.xxxsmall },
  sign: { width: 20, height: 20 },
});
