import { StyleSheet, View } from "react-native";

import { colors } from "../../common/looks/colors";
import { looks } from "../../common/looks/text";
import { Text } from "../../common/widgets/text";
import type { RouteName, TabName } from "../navigation/routeParams";
import { TavikTitle } from "./tavikTitle";

/** Stands in for a screen that is still to come. */
export function PlaceholderPage({ route }: { route: RouteName | TabName }) {
  return (
    <View style={styles.page}>
      <TavikTitle title={route} />
      <View style={styles.body}>
        <Text style={styles.name}>{route}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  body: { flex: 1, alignItems: "center", justifyContent: "center" },
  name: { ...looks.heading, color: colors.primary },
});
