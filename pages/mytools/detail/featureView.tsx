import { View } from "react-native";

import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { PictureViewer } from "#/foundation/widgets/pictureViewer";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { features, isFeature } from "./features";

/** Explains a feature in pictures. One that the app doesn't know has none. */
export function FeatureView() {
  const { featureType, title } = useRouteParams<"featureView">();
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={title} />
      <PictureViewer
        isStretched
        pictures={isFeature(featureType) ? features[featureType].pages : []}
      />
    </View>
  );
}
