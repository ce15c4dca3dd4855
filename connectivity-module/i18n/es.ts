import type { ModuleLanguage } from "./en";

export const es: ModuleLanguage = {};
