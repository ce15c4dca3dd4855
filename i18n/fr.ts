import type { Language } from "./en";

export const fr: Language = {};
