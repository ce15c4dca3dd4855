import type { ModuleLanguage } from "./en";

export const zh: ModuleLanguage = {};
