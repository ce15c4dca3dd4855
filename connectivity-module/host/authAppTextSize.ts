import { setSpText } from "#/platform/screen";

import { host } from "./host";

/** Smaller font sizes for languages whose text is too long for the bubble "Tap to authorize". */
const sizes: Readonly<Record<string, number>> = {
  ms: setSpText(12),
  te: setSpText(12),
  bg: setSpText(13),
};

export const getAuthAppTextSizeConfigByLocale = (language: string): number =>
  (Object.hasOwn(sizes, language) && sizes[language]) || setSpText(14);

export const authAppTextSize = (): number =>
  getAuthAppTextSizeConfigByLocale(host.options?.I18n.locale ?? "en");
