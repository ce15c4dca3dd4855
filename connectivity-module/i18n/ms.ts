import type { ModuleLanguage } from "./en";

export const ms: ModuleLanguage = {};
