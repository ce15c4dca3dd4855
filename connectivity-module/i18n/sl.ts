import type { ModuleLanguage } from "./en";

export const sl: ModuleLanguage = {};
