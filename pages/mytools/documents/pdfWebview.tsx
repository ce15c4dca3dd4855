import { View } from "react-native";

import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { PdfView } from "#/platform/pdfView";

/** A document under a title bar. One that cannot be read leaves the page empty. */
export function PdfWebview() {
  const { url, title } = useRouteParams<"pdfWebview">() ?? {};
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={title} />
      {url ? (
        <PdfView
          uri={url}
          onLoaded={(pages) => console.log(`Number of pages: ${pages}`)}
          onPageChanged={(page) => console.log(`Current page: ${page}`)}
          onLinkPressed={(address) => console.log(`Link pressed: ${address}`)}
          onError={(error) => console.log(error)}
        />
      ) : null}
    </View>
  );
}
