import { View } from "react-native";

import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { AwaitedPage } from "#/foundation/widgets/awaitedPage";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

/** A web page under a title bar. */
export function RegisterWebview() {
  const { link, title } = useRouteParams<"registerWebview">();
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={title} />
      <AwaitedPage address={link} />
    </View>
  );
}
