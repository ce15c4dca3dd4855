import { useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";

import { getCompressImage } from "../../../foundation/device/pictures";
import { PictureTile } from "../../../foundation/uploads/pictureTile";
import { PictureWindow } from "../../../foundation/widgets/pictureViewer";
import { scaleSizeW } from "../../../platform/screen";

/** The photos of a review, three to a row. A press shows one over the whole screen. */
export function ReviewPhotos({ addresses }: { addresses: readonly string[] }) {
  const [shown, setShown] = useState<number>();
  const pictures = useMemo(
    () => addresses.map((address) => ({ uri: getCompressImage(address, 10) })),
    [addresses],
  );
  return (
    <View style={photoRows}>
      {pictures.map(({ uri }, at) => (
        <PictureTile
          key={at}
          side={photoSide}
          label={`${at + 1} / ${pictures.length}`}
          picture={uri}
          onPress={() => setShown(at)}
        />
      ))}
      <PictureWindow
        visible={shown !== undefined}
        pictures={pictures}
        start={shown}
        onClose={() => setShown(undefined)}
      />
    </View>
  );
}

export const photoSide = scaleSizeW(95);

/** Lays out photos of that size. */
export const { photoRows } = StyleSheet.create({
  photoRows: { flexDirection: "row", flexWrap: "wrap", gap: scaleSizeW(28) },
});
