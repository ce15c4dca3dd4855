import type { Language } from "./en";

export const zh_hant: Language = {};
