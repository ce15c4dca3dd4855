import type { ModuleLanguage } from "./en";

export const cs: ModuleLanguage = {};
