import type { ModuleTextKey } from "../../host/texts";
import { action } from "../action";
import { reducerOf } from "../reducers";
import { withStatus } from "./changes";
import type { DeviceRecord } from "./record";

/** The name and photo that the member gives a tool, and the loading message on its pages. */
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

export const appearanceReducer = reducerOf<DeviceRecord>({
  UPDATE_DEVICE_NAME: (tool, { name }) => ({ ...tool, userToolName: name }),
  SAVE_DEVICE_IMAGE: (tool, { image }) => ({ ...tool, userToolImage: image }),
  CLEAR_DEVICE_IMAGE: (tool) => ({ ...tool, userToolImage: null }),

  "device/DISPLAY_LOADING_MODAL": (tool, { message }) =>
    withStatus(tool, { loadingModal: message }),
  "device/CLEAR_LOADING_MODAL": (tool) => withStatus(tool, { loadingModal: null }),
});
