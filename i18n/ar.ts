import type { Language } from "./en";

export const ar: Language = {};
