import type { ModuleLanguage } from "./en";

export const hu: ModuleLanguage = {};
