import { StyleSheet, Text, View } from "react-native";

/** Stands in for a page that is still to come. */
export function PlaceholderPage({ route }: { route: string }) {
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
