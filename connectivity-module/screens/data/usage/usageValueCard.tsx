import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Text } from "#/common/widgets/text";
import { margin, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

interface UsageValueCardProps {
  title: string;
  value?: string | number;
  /** Of the strip. */
  style?: StyleProp<ViewStyle>;
  /** Of the panel in it. */
  contentStyle?: StyleProp<ViewStyle>;
}

/** A single value, highlighted. */
export const UsageValueCard = ({ title, value, style, contentStyle }: UsageValueCardProps) => (
  <View style={[styles.strip, style]}>
    <View style={[styles.panel, contentStyle]}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text style={TrlonTextStyles.bold.xxlarge}>{value}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    height: scaleSizeW(97),
    paddingVertical: scaleSizeW(9),
    paddingHorizontal: scaleSizeW(53),
  },
  panel: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 5,
    backgroundColor: ConnectivityColors.tavikBlue90,
  },
  title: { ...TrlonTextStyles.regular.xsmall, marginHorizontal: margin.normal },
});
