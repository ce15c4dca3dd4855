import type { ModuleLanguage } from "./en";

export const hr: ModuleLanguage = {};
