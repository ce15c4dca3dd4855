import type { Language } from "./en";

export const id: Language = {};
