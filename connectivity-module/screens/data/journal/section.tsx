import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { margin, padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <TableCellDivider />
    {children}
  </View>
);

export const InfoRow = ({ text, value }: { text: string; value?: string }) => (
  <View style={styles.row}>
    <Text style={TrlonTextStyles.regular.small}>{text}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  section: { marginTop: margin.small, backgroundColor: ConnectivityColors.white },
  title: {
    ...TrlonTextStyles.bold.normal,
    paddingVertical: padding.small,
    paddingHorizontal: padding.normal,
  },
  row: {
    flexDirection: "row",
    gap: margin.small,
    paddingVertical: padding.small,
    paddingHorizontal: padding.normal,
  },
  value: { ...TrlonTextStyles.regular.small, flex: 1, textAlign: "right" },
});
