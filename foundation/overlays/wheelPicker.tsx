import { useEffect, useRef } from "react";

import { useIsScreenFocused } from "#/common/overlays/layers";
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

/** The same for a page, with which the wheels close, and when another page covers it: a message, for instance. */
export function useWheelPicker(): (options: Parameters<typeof showWheelPicker>[0]) => void {
  const close = useRef<() => void>(undefined);
  const isFocused = useIsScreenFocused();
  useEffect(() => (isFocused ? () => close.current?.() : undefined), [isFocused]);
  return (options) => {
    close.current = showWheelPicker(options);
  };
}
