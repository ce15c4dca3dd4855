import { View } from "react-native";

import { useRouteParams } from "../navigation/useAppNavigation";
import { globalStyleSheet } from "../styles/globalStyleSheet";
import { AwaitedPage } from "./awaitedPage";
import { TavikTitle } from "./tavikTitle";

/** One outside page under the app's title bar. */
export function BuddyWebView() {
  const { link, isMakers } = useRouteParams<"myBuddyView">();
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle />
      <AwaitedPage address={link} geolocationEnabled={isMakers} />
    </View>
  );
}
