import type { Language } from "./en";

export const zh: Language = {};
