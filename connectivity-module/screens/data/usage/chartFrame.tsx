import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { TavikICInfo } from "#/connectivity-module/ui/icons";
import { margin, padding, TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

interface ChartFrameProps {
  title: string;
  /** Puts an icon beside the title. */
  onExplain?: () => void;
  children: ReactNode;
}

export const ChartFrame = ({ title, onExplain, children }: ChartFrameProps) => (
  <View style={styles.frame}>
    <View style={styles.header}>
      <Text style={styles.title}>{title}</Text>
      {onExplain && (
        <TavikICInfo size={TrlonIconSize.xlarge} accessibilityLabel={title} onPress={onExplain} />
      )}
    </View>
    <TableCellDivider />
    {children}
  </View>
);

const styles = StyleSheet.create({
  frame: { marginTop: margin.small, backgroundColor: ConnectivityColors.white },
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: margin.xxxsmall,
    minHeight: scaleSizeW(60),
    paddingHorizontal: padding.normal,
  },
  title: { ...TrlonTextStyles.medium.normal, flex: 1 },
});
