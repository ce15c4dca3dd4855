import { useState } from "react";
import { View } from "react-native";

import { useNetworkReturn } from "#/foundation/api/useNetworkReturn";
import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { NoRows } from "#/foundation/widgets/noRows";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { PdfView } from "#/platform/pdfView";

/** A document under a title bar. */
export function PdfWebview() {
  const { url, title } = useRouteParams<"pdfWebview">() ?? {};
  const [hasFailed, setFailed] = useState(false);
  const tryAgain = () => setFailed(false);
  useNetworkReturn({ isWaiting: false, hasFailed }, tryAgain);
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={title} />
      {hasFailed && <NoRows failure={I18n.t("errorCode.unExceptionError")} onRetry={tryAgain} />}
      {url && !hasFailed ? (
        <PdfView
          uri={url}
          onLoaded={(pages) => console.log(`Number of pages: ${pages}`)}
          onPageChanged={(page) => console.log(`Current page: ${page}`)}
          onLinkPressed={(address) => console.log(`Link pressed: ${address}`)}
          onError={(error) => {
            console.log(error);
            setFailed(true);
          }}
        />
      ) : null}
    </View>
  );
}
