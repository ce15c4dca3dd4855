import { showActionSheet } from "../../common/overlays/actionSheet";
import { showAlert } from "../../common/overlays/alert";
import { Toast } from "../../common/overlays/toast";
import { I18n } from "../text/I18n";
import { pictures } from "../../platform/pictures";
import { type PickedPicture, PicturesRefusedError } from "../../platform/pictures/contract";

/** In bytes, for pictures and documents alike. */
export const largestFile = 5242880;

interface Options {
  /** A photo that shows the tool as it is now. */
  cameraOnly?: boolean;
  /** There is a picture that can be taken away again. */
  canDelete?: boolean;
}

const texts = {
  album: "registration.choose_img_type2",
  camera: "registration.choose_img_type1",
  delete: "registration.choose_img_delete",
  cancel: "registration.choose_img_cancel",
} as const;
type Way = keyof typeof texts;

/** Asks where a picture comes from, and for the picture. Undefined: everything stays as it is. */
export async function choosePicture(
  options: Options = {},
): Promise<PickedPicture | "deleted" | undefined> {
  const way = await chooseWay(options);
  if (way === "cancel") return undefined;
  if (way === "delete") return "deleted";

  // The phone opens nothing over a sheet that is still closing.
  await new Promise((resolve) => setTimeout(resolve, 300));
  const [picture] = await pick(way);
  if (!picture) return undefined;
  if (picture.size > largestFile) {
    tellTooLarge("registration.upload_to_large");
    return undefined;
  }
  return picture;
}

function chooseWay({ cameraOnly = false, canDelete = false }: Options): Promise<Way> {
  const ways: Way[] = ["camera", "cancel"];
  if (!cameraOnly) ways.unshift("album");
  if (canDelete) ways.splice(-1, 0, "delete");
  return new Promise((resolve) => {
    showActionSheet({
      title: I18n.t("registration.choose_img_title"),
      options: ways.map((way) => I18n.t(texts[way])),
      cancelIndex: ways.indexOf("cancel"),
      destructiveIndex: canDelete ? ways.indexOf("delete") : undefined,
      onChoose: (index) => resolve(ways[index] ?? "cancel"),
    });
  });
}

async function pick(way: "album" | "camera"): Promise<PickedPicture[]> {
  try {
    return way === "album" ? await pictures.chooseFromAlbum() : await pictures.takeWithCamera();
  } catch (error) {
    if (error instanceof PicturesRefusedError)
      Toast.info(I18n.t("registration.permissions_setting"));
    else console.warn("No picture could be picked.", error);
    return [];
  }
}

export function tellTooLarge(
  textKey: "registration.upload_to_large" | "registration.uploadPdf_to_large",
): void {
  showAlert({ message: I18n.t(textKey), buttons: [{ text: I18n.t("components.ok") }] });
}
