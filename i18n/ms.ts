import type { Language } from "./en";

export const ms: Language = {};
