import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { backendAddress } from "../../../foundation/api/backendAddress";
import { dynamicToastInfo } from "../../../foundation/feedback/toast";
import { translate } from "../../../foundation/format/languages";
import { useRouteParams } from "../../../foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { I18n } from "../../../foundation/text/I18n";
import { Loading } from "../../../foundation/widgets/loading";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
import { WebView } from "../../../platform/webView";

/** The videos of one product, on a page of the back end. */
export function Video() {
  const { item } = useRouteParams<"video">();
  const [isLoading, setLoading] = useState(true);
  const fail = () => {
    setLoading(false);
    dynamicToastInfo(I18n.t("errorCode.unExceptionError"), 2);
  };
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={item.name || item.productName} />
      <View style={styles.page}>
        <WebView
          source={{ uri: videosAddress(item.gtin ?? "") }}
          onMessage={({ nativeEvent }) => {
            if (nativeEvent.data === "onReady") setLoading(false);
          }}
          onError={fail}
          onHttpError={fail}
        />
        {isLoading && <Loading />}
      </View>
    </View>
  );
}

/** The page tells product and language by their place. */
const videosAddress = (gtin: string) =>
  `${backendAddress()}/api/user-service/video?${encodeURIComponent(gtin)}&${translate()}`;

const styles = StyleSheet.create({ page: { flex: 1 } });
