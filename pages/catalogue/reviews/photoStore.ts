import { Toast } from "#/common/overlays/toast";
import { I18n } from "#/foundation/text/I18n";
import { dataAddress, uploadPicture } from "#/foundation/uploads/uploadPicture";
import type { PickedPicture } from "#/platform/pictures/contract";

/** Uploads photos, and remembers their addresses. */
export function photoStore() {
  // In the order in which the uploads have ended.
  const addresses = new Map<PickedPicture, string>();

  const put = async (photo: PickedPicture) => {
    try {
      addresses.set(photo, await uploadPicture(dataAddress(photo)));
    } catch (failure) {
      console.warn("A photo could not be uploaded.", failure);
    }
  };
  return {
    /** Uploads what isn't there yet. If a photo fails, the member is told, and the review is sent without it. */
    async store(photos: readonly PickedPicture[]): Promise<void> {
      await Promise.all(photos.filter((photo) => !addresses.has(photo)).map(put));
      if (!photos.every((photo) => addresses.has(photo)))
        Toast.info(I18n.t("uploadInvoice.upload_failed"));
    },
    addressesOf: (photos: readonly PickedPicture[]): string[] =>
      [...addresses].flatMap(([photo, address]) => (photos.includes(photo) ? [address] : [])),
  };
}
