import type { Language } from "./en";

export const vi: Language = {};
