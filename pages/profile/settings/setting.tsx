import { ScrollView, View } from "react-native";

import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { I18n } from "../../../foundation/text/I18n";
import { TavikHeaderWithLogo } from "../../../foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
import { AccountPages } from "../accountPages";

/** Stands in for the settings. */
export function Setting() {
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle hideBack title={I18n.t("bottomTabNavigator.settings")} />
      <ScrollView>
        <AccountPages />
      </ScrollView>
    </View>
  );
}
