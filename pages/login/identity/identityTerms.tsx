import { StyleSheet, View } from "react-native";

import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { appSettings } from "#/foundation/settings/appSettings";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { AwaitedPage } from "#/foundation/widgets/awaitedPage";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

/** The identity service's own terms and privacy notice. */
export function IdentityTerms() {
  const { type, from } = useRouteParams<"tc">();
  const { ciamTcLink, ciamPpLink } = appSettings.currentEnv;
  const isTerms = type === "tc";
  const privacy = from === "login" ? "login.tcAndPp.tc4" : "setting.pp";
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t(isTerms ? "setting.tc" : privacy)} />
      <View style={styles.frame}>
        <AwaitedPage address={isTerms ? ciamTcLink : ciamPpLink} style={styles.page} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Hides the empty strip at the top of these pages.
  frame: { flex: 1, overflow: "hidden" },
  page: { marginTop: -18 },
});
