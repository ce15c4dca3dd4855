import { ScrollView } from "react-native";

import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { I18n } from "../../../foundation/text/I18n";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
import { AccountPages } from "../accountPages";

/** Stands in for the profile. */
export function Profile() {
  return (
    <ScrollView style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("profile.profile")} />
      <AccountPages />
    </ScrollView>
  );
}
