import type { Language } from "./en";

export const hindi: Language = {};
