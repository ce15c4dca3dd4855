import type { ModuleLanguage } from "./en";

export const vi: ModuleLanguage = {};
