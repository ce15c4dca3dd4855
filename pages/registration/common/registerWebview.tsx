import { useState } from "react";
import { View } from "react-native";

import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { Loading } from "#/foundation/widgets/loading";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { WebView } from "#/platform/webView";

/** A web page under a title bar. */
export function RegisterWebview() {
  const { link, title } = useRouteParams<"registerWebview">();
  const [loading, setLoading] = useState(true);
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={title} />
      <WebView source={{ uri: link }} onLoadEnd={() => setLoading(false)} />
      {loading && <Loading />}
    </View>
  );
}
