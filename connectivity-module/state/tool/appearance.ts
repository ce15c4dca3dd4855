import type { ModuleTextKey } from "../../host/texts";
import { action } from "../action";

/** The member's own name and photo of a tool, and what its pages wait for. */
export const appearanceActions = {
  updateDeviceName: (name: string) => action("UPDATE_DEVICE_NAME", { name }),
  /** A JPEG in base64. */
  updateDeviceImage: (image: { data: string }) => action("UPDATE_DEVICE_IMAGE", { image }),
  saveDeviceImage: (image: { uri: string }) => action("SAVE_DEVICE_IMAGE", { image }),
  clearDeviceImage: () => action("CLEAR_DEVICE_IMAGE"),
  updateDeviceImageFailed: (error: unknown) => action("UPDATE_DEVICE_IMAGE_FAILED", { error }),

  displayDeviceLoading: (message: ModuleTextKey) =>
    action("device/DISPLAY_LOADING_MODAL", { message }),
  clearDeviceLoading: () => action("device/CLEAR_LOADING_MODAL"),
};
