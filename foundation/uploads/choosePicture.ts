import { type ActionSheetOptions, showActionSheet } from "#/common/overlays/actionSheet";
import { showAlert } from "#/common/overlays/alert";
import { Toast } from "#/common/overlays/toast";
import { permissionNames } from "#/platform/permissions/contract";
import { pictures } from "#/platform/pictures";
import {
  type PickedPicture,
  type PictureOptions,
  PicturesRefusedError,
} from "#/platform/pictures/contract";

import { getAndroidPermission } from "../device/permission";
import { dynamicToastInfo, showWait } from "../feedback/toast";
import { I18n } from "../text/I18n";
import { takePhoto } from "./photoCamera";

/** In bytes, for the pictures and documents of a registration. */
export const largestFile = 5_242_880;
/** In bytes, for a member's own photos. */
const largestPhoto = 10_000_000;

const texts = {
  album: "registration.choose_img_type2",
  camera: "registration.choose_img_type1",
  delete: "registration.choose_img_delete",
  cancel: "registration.choose_img_cancel",
} as const;
type Way = keyof typeof texts;
type Source = "album" | "camera";

interface FormPictureOptions {
  /** Only offer the camera, for a photo of the tool as it is now. */
  cameraOnly?: boolean;
  /** Also offer to delete the current picture. */
  canDelete?: boolean;
}

/** Lets the member choose the picture in a form. Undefined: keep it as it is. */
export async function choosePicture({
  cameraOnly = false,
  canDelete = false,
}: FormPictureOptions = {}): Promise<PickedPicture | "deleted" | undefined> {
  const ways: Way[] = ["camera", "cancel"];
  if (!cameraOnly) ways.unshift("album");
  if (canDelete) ways.splice(-1, 0, "delete");
  const way = await chooseWay(ways, {
    title: I18n.t("registration.choose_img_title"),
    destructiveIndex: ways.indexOf("delete"),
  });
  if (way === "cancel") return undefined;
  if (way === "delete") return "deleted";

  const [picture] = await pick(way);
  if (!picture) return undefined;
  if (picture.size > largestFile) {
    tellTooLarge("registration.upload_to_large");
    return undefined;
  }
  return picture;
}

interface PhotoOptions extends PictureOptions {
  /** The maximum number of photos. */
  limit?: number;
  /** Show the app's own reason before the phone asks for the permission to use its camera. */
  givesReason?: boolean;
}

/** Lets the member choose photos, several at once from the album. Empty: keep everything as it is. */
export async function choosePhotos({ givesReason, ...options }: PhotoOptions = {}): Promise<
  PickedPicture[]
> {
  const way = await chooseWay(["camera", "album", "cancel"], { destructiveIndex: 2 });
  if (way !== "camera" && way !== "album") return [];
  if (givesReason && way === "camera" && !(await isCameraAllowed())) return [];

  const picked = await pick(way, options);
  const fitting = picked.filter(({ size }) => size <= largestPhoto);
  if (fitting.length < picked.length) dynamicToastInfo(I18n.t("registration.upload_to_large"), 2);
  return fitting;
}

function chooseWay(
  ways: readonly Way[],
  sheet: Pick<ActionSheetOptions, "title" | "destructiveIndex">,
): Promise<Way> {
  return new Promise((resolve) => {
    showActionSheet({
      ...sheet,
      options: ways.map((way) => I18n.t(texts[way])),
      cancelIndex: ways.indexOf("cancel"),
      onChoose: (index) => resolve(ways[index] ?? "cancel"),
    });
  });
}

const isCameraAllowed = () =>
  new Promise<boolean>((resolve) => {
    void getAndroidPermission(
      [permissionNames.camera],
      () => resolve(true),
      () => resolve(false),
    );
  });

async function pick(
  source: Source,
  options: Omit<PhotoOptions, "givesReason"> = {},
): Promise<PickedPicture[]> {
  // An iPhone opens nothing over a sheet that is still closing.
  await new Promise((resolve) => setTimeout(resolve, 300));
  try {
    // Members can crop only what the phone's own camera takes.
    if (source === "camera" && !options.crop) return await takePhoto();
    return await load(
      source === "album" ? pictures.chooseFromAlbum(options) : pictures.takeWithCamera(options),
    );
  } catch (failure) {
    if (failure instanceof PicturesRefusedError) {
      Toast.info(I18n.t("registration.permissions_setting"));
      return [];
    }
    console.warn("No picture could be picked.", failure);
    Toast.info(I18n.t("nonTavikTools.image_failed"));
    return [];
  }
}

/** A large picture takes a while to load. The form must not be sent without it meanwhile. */
async function load(picked: Promise<PickedPicture[]>): Promise<PickedPicture[]> {
  const hideLoading = showWait();
  try {
    return await picked;
  } finally {
    hideLoading();
  }
}

export function tellTooLarge(
  textKey: "registration.upload_to_large" | "registration.uploadPdf_to_large",
): void {
  showAlert({ message: I18n.t(textKey), buttons: [{ text: I18n.t("components.ok") }] });
}
