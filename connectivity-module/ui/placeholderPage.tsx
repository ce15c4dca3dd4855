import { StyleSheet, Text, View } from "react-native";

import type { ModuleRoute } from "../vocabulary/routes";

/** Stands in for a page that is still to come. */
export function PlaceholderPage({ route }: { route: ModuleRoute }) {
  return (
    <View style={styles.page}>
      <Text style={styles.name}>{route}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: "#FFFFFF" },
  name: { fontFamily: "TavikSans-Medium", fontSize: 18, color: "#005691" },
});
