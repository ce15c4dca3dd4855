import { ScrollView, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

const figures = [
  ["walletHelp.title1", "walletHelp.note1"],
  ["walletHelp.title2", "walletHelp.note2"],
  ["walletHelp.title3", "walletHelp.note3"],
  ["walletHelp.title4", "walletHelp.note4"],
] as const;

/** What the figures of the wallet mean. */
export const WalletHelp = () => (
  <View style={globalStyleSheet.container}>
    <TavikTitle title={I18n.t("wallet.title")} />
    <ScrollView contentContainerStyle={styles.page}>
      <Text role="heading" style={looks.title}>
        {I18n.t("walletHelp.title")}
      </Text>
      {figures.map(([title, note]) => (
        <View key={title} style={styles.figure}>
          <Text style={[looks.body, looks.bold]}>{I18n.t(title)}</Text>
          <Text style={styles.note}>{I18n.t(note)}</Text>
        </View>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { padding: 16, gap: 20 },
  figure: { gap: 4 },
  note: { ...looks.body, color: colors.quietText },
});
