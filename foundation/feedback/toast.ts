import { Toast } from "#/common/overlays/toast";

import { I18n } from "../text/I18n";

const secondsPerWord = 0.35;

/**
 * Shows a toast for `seconds`. English and Portuguese ones stay as long as it takes to read them. Returns a function that
 * hides it.
 */
export function dynamicToastInfo(
  text: string,
  seconds?: number,
  onClose?: () => void,
  mask?: boolean,
): () => void {
  const toRead = Math.max(2, text.split(/\s+/).filter(Boolean).length * secondsPerWord);
  const byLength = ["en", "pt"].includes(I18n.locale);
  return Toast.info(text, { seconds: byLength ? toRead : seconds, onClose, mask });
}

/** Blocks everything, the back key included, until the returned function is called. */
export const showWait = (): (() => void) => Toast.loading(I18n.t("common.loading"));
