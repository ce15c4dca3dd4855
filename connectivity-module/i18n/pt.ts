import type { ModuleLanguage } from "./en";

export const pt: ModuleLanguage = {};
