import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { WebView } from "#/platform/webView";

import { useRouteParams } from "../navigation/useAppNavigation";
import { globalStyleSheet } from "../styles/globalStyleSheet";
import { Loading } from "./loading";
import { TavikTitle } from "./tavikTitle";

/** One outside page under the app's title bar. */
export function BuddyWebView() {
  const { link } = useRouteParams<"myBuddyView">();
  const [loading, setLoading] = useState(true);
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle />
      <View style={styles.page}>
        <WebView source={{ uri: link }} style={styles.page} onLoadStart={() => setLoading(false)} />
        {loading && <Loading />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
