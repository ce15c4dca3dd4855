import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";

/** A title between two lines, and below it one of the other ways to log in. */
export function LoginWay({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.block}>
      <View style={styles.titleRow}>
        <View style={styles.rule} />
        <Text style={styles.title}>{title}</Text>
        <View style={styles.rule} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: "100%", gap: 14 },
  titleRow: { flexDirection: "row", alignItems: "center", gap: 10 },
  rule: { flex: 1, height: 1, backgroundColor: colors.onDark, opacity: 0.6 },
  title: { ...looks.label, color: colors.onDark },
});
