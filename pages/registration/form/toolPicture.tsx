import { StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { choosePicture } from "#/foundation/uploads/choosePicture";
import { PictureTile } from "#/foundation/uploads/pictureTile";
import { FormRow } from "#/foundation/widgets/formRow";
import type { FieldRef } from "#/platform/fieldFocus/contract";
import type { PickedPicture } from "#/platform/pictures/contract";

interface ToolPictureProps {
  ref: FieldRef;
  /** The photo that was taken at the scan. It cannot be changed. */
  snapshot: string;
  picked: PickedPicture | undefined;
  onPick: (picture: PickedPicture | undefined) => void;
  cameraOnly: boolean;
  isMandatory: boolean;
  isLocked: boolean;
}

export function ToolPicture(props: ToolPictureProps) {
  const { snapshot, picked, onPick, cameraOnly, isMandatory, isLocked } = props;
  const choose = async () => {
    const choice = await choosePicture({ cameraOnly, canDelete: picked !== undefined });
    if (choice !== undefined) onPick(choice === "deleted" ? undefined : choice);
  };
  return (
    <View style={styles.section}>
      <FormRow
        label={I18n.t(
          snapshot ? "registration.Uploaded_tools_image" : "registration.Upload_tools_image",
        )}
        isMandatory={isMandatory}
        style={styles.row}
      >
        <View style={styles.value}>
          <PictureTile
            ref={props.ref}
            label={I18n.t(
              snapshot || picked
                ? "registration.Uploaded_tools_image"
                : "registration.Upload_tools_image",
            )}
            side={72}
            picture={snapshot || picked?.uri}
            glyph={glyphs.camera}
            disabled={snapshot !== "" || isLocked}
            onPress={() => void choose()}
          />
        </View>
      </FormRow>
      {!snapshot && !isLocked && (
        <Text style={styles.tip}>{I18n.t("registration.Upload_tools_image_tips")}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { borderBottomWidth: 0.4, borderBottomColor: colors.line, paddingBottom: 10 },
  row: { borderBottomWidth: 0, paddingTop: 10 },
  value: { flex: 1, alignItems: "flex-end" },
  tip: { ...looks.hint, paddingLeft: 8, color: colors.faintText },
});
