import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { showActionSheet } from "#/common/overlays/actionSheet";
import { tc } from "#/connectivity-module/host/texts";
import { failureBanner } from "#/connectivity-module/state/common/failureBanner";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { TavikICCamera } from "#/connectivity-module/ui/icons";
import { padding, TrlonIconSize } from "#/connectivity-module/ui/looks";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { type PicturedTool, ToolPicture } from "#/connectivity-module/ui/toolPicture";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { pictures } from "#/platform/pictures";
import { scaleSizeW, windowWidth } from "#/platform/screen";

/** The shape of the picture's frame on the page, with enough pixels for tablets. */
const crop = { width: Math.round(windowWidth * 5), height: 239 * 5 };

const pictureHeight = scaleSizeW(240);

interface ToolImageEditorProps {
  tool: PicturedTool;
  /** The height of what covers the top of the picture. A photo lies behind that, the picture of the model below. */
  coveredHeight?: number;
  /** Gets a JPEG in base64. */
  onChangeImage: (photo: { data: string }) => void;
  onClearImage: () => void;
  /** In the row below the picture. */
  children: ReactNode;
}

/** The picture of a tool, which the member can replace with their own photo. */
export function ToolImageEditor({
  tool,
  coveredHeight = 0,
  onChangeImage,
  onClearImage,
  children,
}: ToolImageEditorProps) {
  const dispatch = useModuleDispatch();
  const choosePhoto = async (from: keyof typeof pictures) => {
    try {
      const [photo] = await pictures[from]({ crop });
      if (photo) onChangeImage({ data: photo.data });
    } catch (failure) {
      console.warn("No picture could be picked.", failure);
      dispatch(failureBanner({ tc }, "messageBanner.pictureFailed"));
    }
  };
  const chooseSource = () => {
    const choices = [
      { text: tc("modal.photoSelection.takePhoto"), act: () => void choosePhoto("takeWithCamera") },
      {
        text: tc("modal.photoSelection.fromAlbum"),
        act: () => void choosePhoto("chooseFromAlbum"),
      },
      { text: tc("modal.photoSelection.useDefault"), act: onClearImage },
      { text: tc("modal.cancel") },
    ];
    const last = choices.length - 1;
    showActionSheet({
      options: choices.map(({ text }) => text),
      cancelIndex: last,
      destructiveIndex: last,
      onChoose: (index) => choices[index]?.act?.(),
    });
  };
  return (
    <View style={styles.block}>
      <ToolPicture
        tool={tool}
        style={styles.picture}
        modelStyle={{ marginTop: coveredHeight, height: pictureHeight - coveredHeight }}
      />
      <TableCellDivider />
      <View style={styles.row}>
        <View style={styles.children}>{children}</View>
        <TavikICCamera
          size={TrlonIconSize.xxlarge}
          accessibilityLabel={tc("spoken.changePicture")}
          onPress={chooseSource}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: ConnectivityColors.white },
  picture: { width: "100%", height: pictureHeight },
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: scaleSizeW(80),
    paddingHorizontal: padding.normal,
    gap: padding.xxxsmall,
  },
  children: { flex: 1 },
});
