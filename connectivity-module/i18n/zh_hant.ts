import type { ModuleLanguage } from "./en";

export const zh_hant: ModuleLanguage = {};
