import type { ModuleLanguage } from "./en";

export const th: ModuleLanguage = {};
