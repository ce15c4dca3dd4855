import { FlatList, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import licences from "./licences.json";

/** The licences of the packages that the app is built with (`scripts/licences.mjs`). */
export function OssLicense() {
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle title={I18n.t("setting.license")} />
      <FlatList
        data={licences}
        keyExtractor={({ title }) => title}
        style={styles.page}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <View style={styles.licence}>
            <Text role="heading" style={looks.title}>
              {item.title}
            </Text>
            <Text style={looks.body}>{item.copyRight}</Text>
            <Text style={looks.body}>{item.value}</Text>
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.paleGround },
  list: { paddingHorizontal: 10, paddingVertical: 20, gap: 20 },
  licence: { gap: 10 },
});
