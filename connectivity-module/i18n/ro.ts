import type { ModuleLanguage } from "./en";

export const ro: ModuleLanguage = {};
