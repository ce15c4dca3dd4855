import { StyleSheet, View } from "react-native";

import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { appSettings } from "#/foundation/settings/appSettings";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { WebView } from "#/platform/webView";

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
        <WebView
          source={{ uri: isTerms ? ciamTcLink : ciamPpLink }}
          style={styles.page}
          renderLoading={() => <Loading />}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Hides the empty strip at the top of these pages.
  frame: { flex: 1, overflow: "hidden" },
  page: { marginTop: -18 },
});
