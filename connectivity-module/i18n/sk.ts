import type { ModuleLanguage } from "./en";

export const sk: ModuleLanguage = {};
