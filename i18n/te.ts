import type { Language } from "./en";

export const te: Language = {};
