import type { Language } from "./en";

export const th: Language = {};
