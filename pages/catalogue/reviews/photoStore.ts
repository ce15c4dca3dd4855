import { Toast } from "#/common/overlays/toast";
import { I18n } from "#/foundation/text/I18n";
import { dataAddress, uploadPicture } from "#/foundation/uploads/uploadPicture";
import type { PickedPicture } from "#/platform/pictures/contract";

/** Knows where the back end keeps each photo. */
export function photoStore() {
  // In the order in which the photos arrived there.
  const addresses = new Map<PickedPicture, string>();

  const put = async (photo: PickedPicture) => {
    try {
      addresses.set(photo, await uploadPicture(dataAddress(photo)));
    } catch (failure) {
      console.warn("A photo could not be uploaded.", failure);
    }
  };
  return {
    /** Uploads those that are not there yet. A review goes out without those that are lost, and the member is told. */
    async store(photos: readonly PickedPicture[], signal: AbortSignal): Promise<void> {
      await Promise.all(photos.filter((photo) => !addresses.has(photo)).map(put));
      if (!signal.aborted && !photos.every((photo) => addresses.has(photo)))
        Toast.info(I18n.t("uploadInvoice.upload_failed"));
    },
    addressesOf: (photos: readonly PickedPicture[]): string[] =>
      [...addresses].flatMap(([photo, address]) => (photos.includes(photo) ? [address] : [])),
  };
}
