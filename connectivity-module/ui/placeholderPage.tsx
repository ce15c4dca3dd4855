import { StyleSheet, View } from "react-native";

import { colors } from "../../common/looks/colors";
import { looks } from "../../common/looks/text";
import { Text } from "../../common/widgets/text";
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
  page: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: colors.ground },
  name: { ...looks.heading, color: colors.primary },
});
