import { useState } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { ScreenLayer } from "#/common/overlays/layers";
import { I18n } from "#/foundation/text/I18n";
import { choosePhotos } from "#/foundation/uploads/choosePicture";
import { dataAddress } from "#/foundation/uploads/uploadPicture";
import { BackIcon, UserIcon } from "#/foundation/widgets/icons";
import { PictureViewer } from "#/foundation/widgets/pictureViewer";
import { scaleSizeW } from "#/platform/screen";

interface ProfilePictureProps {
  /** Address of the picture. */
  avatarUrl?: string;
  /** Stores a new picture, given as a data URL. `onUploaded` is called once the upload has ended or failed. */
  onChange: (picture: string, onUploaded: () => void) => void;
}

/** The member's picture. A press shows it as large as the screen, where it can be changed. */
export function ProfilePicture({ avatarUrl, onChange }: ProfilePictureProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const change = async () => {
    const [picture] = await choosePhotos({
      crop: { width: 300, height: 300, circle: true },
      limit: 1,
      givesReason: true,
    });
    if (picture) onChange(dataAddress(picture), close);
  };
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel={I18n.t("profile.edit")}
        style={styles.circle}
        onPress={() => setIsOpen(true)}
      >
        {avatarUrl ? (
          <Image source={{ uri: avatarUrl }} style={styles.picture} />
        ) : (
          <UserIcon fill={colors.primary} width={side / 2} height={side / 2} />
        )}
      </Pressable>
      <ScreenLayer visible={isOpen} onBack={close}>
        <View style={styles.window}>
          <View style={styles.bar}>
            <Pressable
              role="button"
              accessibilityLabel={I18n.t("registration.back")}
              style={styles.key}
              onPress={close}
            >
              <BackIcon fill={colors.onDark} width={30} height={30} />
            </Pressable>
            <Pressable
              role="button"
              accessibilityLabel={I18n.t("profile.edit")}
              style={styles.key}
              onPress={() => void change()}
            >
              <View style={styles.more}>
                <View style={styles.dot} />
                <View style={styles.dot} />
                <View style={styles.dot} />
              </View>
            </Pressable>
          </View>
          {avatarUrl ? (
            <PictureViewer pictures={[{ uri: avatarUrl }]} />
          ) : (
            <View style={styles.none}>
              <UserIcon fill={colors.onDark} width={scaleSizeW(200)} height={scaleSizeW(200)} />
            </View>
          )}
        </View>
      </ScreenLayer>
    </>
  );
}

const side = scaleSizeW(75);

const styles = StyleSheet.create({
  circle: {
    width: side,
    height: side,
    borderRadius: side / 2,
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.card,
  },
  picture: { width: side, height: side },
  window: { flex: 1, backgroundColor: "#000000" },
  bar: { height: 48, flexDirection: "row", justifyContent: "space-between" },
  key: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
  more: { width: 24, flexDirection: "row", justifyContent: "space-between" },
  dot: { width: 5, height: 5, borderRadius: 2.5, backgroundColor: colors.onDark },
  none: { flex: 1, alignItems: "center", justifyContent: "center" },
});
