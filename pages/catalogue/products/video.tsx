import { View } from "react-native";

import { backendAddress } from "#/foundation/api/backendAddress";
import { translate } from "#/foundation/format/languages";
import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { AwaitedPage } from "#/foundation/widgets/awaitedPage";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

/** The videos of one product, on a page of the back end. */
export function Video() {
  const { item } = useRouteParams<"video">();
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={item.name || item.productName} />
      <AwaitedPage address={videosAddress(item.gtin ?? "")} readyMessage="onReady" />
    </View>
  );
}

/** The page expects first the product, then the language, both without a name. */
const videosAddress = (gtin: string) =>
  `${backendAddress()}/api/user-service/video?${encodeURIComponent(gtin)}&${translate()}`;
