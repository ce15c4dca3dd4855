import type { ModuleLanguage } from "./en";

export const pl: ModuleLanguage = {};
