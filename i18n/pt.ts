import type { Language } from "./en";

export const pt: Language = {};
