import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";

import { PictureTile } from "#/foundation/uploads/pictureTile";
import { RemoveBadge } from "#/foundation/uploads/removeBadge";
import { PictureWindow } from "#/foundation/widgets/pictureViewer";
import { scaleSizeW } from "#/platform/screen";

interface PhotoRowsProps {
  pictures: readonly { uri: string }[];
  /** Adds a button to each photo that removes it. */
  onRemove?: (at: number) => void;
  /** Stands behind the last photo. */
  children?: ReactNode;
}

/** Photos, three to a row. A press shows one over the whole screen. */
export function PhotoRows({ pictures, onRemove, children }: PhotoRowsProps) {
  const [shown, setShown] = useState<number>();
  return (
    <View style={styles.rows}>
      {pictures.map(({ uri }, at) => (
        <View key={at}>
          <PictureTile
            side={photoSide}
            label={`${at + 1} / ${pictures.length}`}
            picture={uri}
            onPress={() => setShown(at)}
          />
          {onRemove && <RemoveBadge onPress={() => onRemove(at)} />}
        </View>
      ))}
      {children}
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
const gap = scaleSizeW(28);

const styles = StyleSheet.create({
  // Wide enough for three photos whatever the page's margins; one more pixel, since sizes are rounded.
  rows: { flexDirection: "row", flexWrap: "wrap", gap, width: 3 * photoSide + 2 * gap + 1 },
});
