import { memo, type ReactNode } from "react";
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";

import { textSize } from "#/common/looks/text";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";

import { ConnectivityColors } from "../vocabulary/palette";
import { margin, TrlonTextStyles } from "./looks";

interface TextIconCardProps {
  title: string;
  icon: ReactNode;
  /** How much is new behind the card. */
  badge?: number;
  /** The colour of the tile. */
  style?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A tile with its name below, several of which stand in a row. */
export const TextIconCard = memo(function TextIconCard({
  title,
  icon,
  badge = 0,
  style,
  badgeStyle,
  onPress,
}: TextIconCardProps) {
  const isMany = badge > 99;
  return (
    <TouchableOpacity
      role="button"
      accessibilityLabel={badge > 0 ? `${title}, ${badge}` : title}
      onPress={onPress}
      style={styles.column}
    >
      <View style={[styles.tile, style]}>
        {icon}
        {badge > 0 && (
          <View style={[styles.badge, badgeStyle]}>
            <Text style={[styles.count, isMany && styles.many]}>{isMany ? "99+" : badge}</Text>
          </View>
        )}
      </View>
      <AdjustLabel text={title} numberOfLines={2} style={styles.title} />
    </TouchableOpacity>
  );
});

const badgeSide = scaleSizeW(20);

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: "center", gap: margin.xxxsmall },
  tile: {
    width: scaleSizeW(66),
    height: scaleSizeW(66),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
  },
  badge: {
    position: "absolute",
    top: -badgeSide / 3,
    left: -badgeSide / 3,
    minWidth: badgeSide,
    height: badgeSide,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: badgeSide / 2,
  },
  count: {
    ...TrlonTextStyles.medium.xsmall,
    lineHeight: badgeSide,
    color: ConnectivityColors.white,
  },
  many: { fontSize: textSize(10) },
  title: {
    ...TrlonTextStyles.regular.xsmall,
    width: scaleSizeW(84),
    fontSize: textSize(11),
    textAlign: "center",
  },
});
