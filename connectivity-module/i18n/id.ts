import type { ModuleLanguage } from "./en";

export const id: ModuleLanguage = {};
