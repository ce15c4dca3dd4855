import type { ModuleLanguage } from "./en";

export const sr: ModuleLanguage = {};
