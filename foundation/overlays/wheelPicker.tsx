import { showWheelPicker as showWheels } from "#/common/overlays/wheelPicker";
import type { WheelPickerOptions } from "#/common/overlays/wheelPicker";

import { I18n } from "../text/I18n";

type Labels = "confirmText" | "cancelText";

/** The wheel picker with the app's own button texts. */
export function showWheelPicker(
  options: Omit<WheelPickerOptions, Labels> & Partial<Pick<WheelPickerOptions, Labels>>,
): () => void {
  return showWheels({
    confirmText: I18n.t("profile.confirm"),
    cancelText: I18n.t("profile.cancel"),
    ...options,
  });
}
