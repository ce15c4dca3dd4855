import { useRef, useState } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { showLayer } from "#/common/overlays/layers";
import { Toast } from "#/common/overlays/toast";
import { Text } from "#/common/widgets/text";
import { decodedSize } from "#/platform/base64";
import { CameraView } from "#/platform/camera";
import type { CameraHandle, Still } from "#/platform/camera/contract";
import { permissions } from "#/platform/permissions";
import { permissionNames } from "#/platform/permissions/contract";
import { type PickedPicture, PicturesRefusedError } from "#/platform/pictures/contract";

import { I18n } from "../text/I18n";
import { BackIcon, TorchIcon } from "../widgets/icons";
import { ButtonType, TouchableButton } from "../widgets/touchableButton";

/**
 * Lets the member take a photo without leaving the app. The phone's own camera is another app, behind which a phone with
 * little memory ends this one, with all that is being filled in. Empty when the member takes none, also because another
 * page opens meanwhile, such as a message.
 */
export async function takePhoto(): Promise<PickedPicture[]> {
  const [answer] = await permissions.request([permissionNames.camera]);
  if (answer !== "granted") throw new PicturesRefusedError();
  return new Promise((resolve, reject) => {
    const leave = (close: () => void) => {
      close();
      resolve([]);
    };
    showLayer(
      (close) => (
        <PhotoCamera
          onBack={() => leave(close)}
          onPhoto={(photo) => {
            close();
            resolve([pictureOf(photo)]);
          }}
          onFailure={(failure) => {
            close();
            reject(failure);
          }}
        />
      ),
      leave,
    );
  });
}

const pictureOf = ({ base64, ...still }: Still): PickedPicture => ({
  ...still,
  size: decodedSize(base64),
  mime: "image/jpeg",
  data: base64,
});

interface PhotoCameraProps {
  onBack: () => void;
  onPhoto: (photo: Still) => void;
  onFailure: (failure: Error) => void;
}

/** Shows what the camera sees, and then the photo, which the member keeps or takes again. */
function PhotoCamera({ onBack, onPhoto, onFailure }: PhotoCameraProps) {
  const [photo, setPhoto] = useState<Still>();
  return (
    <View style={styles.window}>
      <View style={styles.bar}>
        <Pressable
          role="button"
          accessibilityLabel={I18n.t("registration.back")}
          style={styles.icon}
          onPress={onBack}
        >
          <BackIcon width={30} height={30} fill={colors.onDark} />
        </Pressable>
        <Text role="heading" style={styles.title}>
          {I18n.t("registration.choose_img_type1")}
        </Text>
        <View style={styles.icon} />
      </View>
      {photo ? (
        <>
          <Image source={{ uri: photo.uri }} resizeMode="contain" style={styles.picture} />
          <View style={styles.foot}>
            <TouchableButton
              type={ButtonType.PRIMARY_INVERTED}
              text={I18n.t("common.tryAgain")}
              style={styles.button}
              onPress={() => setPhoto(undefined)}
            />
            <TouchableButton
              text={I18n.t("common.confirm")}
              style={styles.button}
              onPress={() => onPhoto(photo)}
            />
          </View>
        </>
      ) : (
        <Viewfinder onPhoto={setPhoto} onFailure={onFailure} />
      )}
    </View>
  );
}

function Viewfinder({ onPhoto, onFailure }: Pick<PhotoCameraProps, "onPhoto" | "onFailure">) {
  const camera = useRef<CameraHandle>(null);
  const [isReady, setIsReady] = useState(false);
  const [isTaking, setIsTaking] = useState(false);
  const [torch, setTorch] = useState(false);

  const take = async () => {
    setIsTaking(true);
    try {
      const photo = await camera.current?.takePicture();
      if (photo) onPhoto(photo);
    } catch (failure) {
      // The member went back while the photo was taken.
      if (!camera.current) return;
      console.warn("No photo could be taken.", failure);
      Toast.info(I18n.t("nonTavikTools.image_failed"));
    } finally {
      setIsTaking(false);
    }
  };
  const isBusy = !isReady || isTaking;

  return (
    <>
      <CameraView
        ref={camera}
        style={styles.picture}
        takesPhotos
        torch={torch}
        onReady={setIsReady}
        onFailure={onFailure}
      />
      <View style={styles.foot}>
        <View style={styles.side}>
          <Pressable
            role="switch"
            aria-checked={torch}
            accessibilityLabel={I18n.t(torch ? "tavikCamera.off" : "tavikCamera.on")}
            style={[styles.icon, !torch && styles.faint]}
            onPress={() => setTorch(!torch)}
          >
            <TorchIcon width={32} height={32} fill={colors.onDark} />
          </Pressable>
        </View>
        <Pressable
          role="button"
          accessibilityLabel={I18n.t("registration.choose_img_type1")}
          disabled={isBusy}
          style={({ pressed }) => [styles.shutter, (pressed || isBusy) && styles.faint]}
          onPress={() => void take()}
        />
        <View style={styles.side} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: "#000000" },
  bar: { flexDirection: "row", alignItems: "center" },
  icon: { width: 52, height: 52, alignItems: "center", justifyContent: "center" },
  title: { ...looks.heading, flex: 1, color: colors.onDark, textAlign: "center" },
  picture: { flex: 1 },
  foot: { minHeight: 104, flexDirection: "row", alignItems: "center", gap: 12, padding: 16 },
  side: { flex: 1 },
  shutter: {
    width: 72,
    height: 72,
    borderRadius: 36,
    borderWidth: 4,
    borderColor: colors.off,
    backgroundColor: colors.onDark,
  },
  faint: { opacity: 0.5 },
  button: { flex: 1 },
});
