import type { ModuleLanguage } from "./en";

export const bg: ModuleLanguage = {};
