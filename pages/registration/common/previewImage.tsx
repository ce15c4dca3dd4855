import type { ImageSourcePropType } from "react-native";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { PictureViewer } from "#/foundation/widgets/pictureViewer";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

/** Pictures as large as the screen, to look at closely. */
export function PreviewImage() {
  const { title, imageUrl } = useRouteParams<"previewImage">();
  return (
    <View style={globalStyleSheet.container}>
      <View style={styles.band}>
        <TavikHeaderWithLogo logo={false} />
        <TavikTitle title={title} showBackground />
      </View>
      <PictureViewer pictures={[imageUrl].flat() as ImageSourcePropType[]} />
    </View>
  );
}

const styles = StyleSheet.create({ band: { backgroundColor: colors.primary } });
