import { useState } from "react";
import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";

import { useRouteParams } from "../../../foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { colors } from "../../../common/looks/colors";
import { looks } from "../../../common/looks/text";
import { TavikHeaderWithLogo } from "../../../foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
import { Text } from "../../../common/widgets/text";
import { scaleSizeH } from "../../../platform/screen";
import { Zoom } from "../../../platform/zoom";

/** Pictures as large as the screen, to look at closely. */
export function PreviewImage() {
  const { title, imageUrl } = useRouteParams<"previewImage">();
  const sources = [imageUrl].flat() as ImageSourcePropType[];
  const [at, setAt] = useState(0);
  const source = sources[at];
  return (
    <View style={[globalStyleSheet.container, styles.page]}>
      <View style={styles.band}>
        <TavikHeaderWithLogo logo={false} />
        <TavikTitle title={title} showBackground />
      </View>
      {source && (
        // A fresh one for each picture, so that none begins enlarged.
        <Zoom
          key={at}
          onSwipe={(way) =>
            setAt(Math.max(0, Math.min(sources.length - 1, at + (way === "left" ? 1 : -1))))
          }
        >
          <Image source={source} resizeMode="contain" style={styles.picture} />
        </Zoom>
      )}
      {sources.length > 1 && <Text style={styles.place}>{`${at + 1} / ${sources.length}`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: "#000000" },
  band: { backgroundColor: colors.primary },
  picture: { width: "100%", height: "100%" },
  place: {
    ...looks.label,
    paddingVertical: scaleSizeH(12),
    color: colors.onDark,
    textAlign: "center",
  },
});
