import type { ModuleLanguage } from "./en";

export const te: ModuleLanguage = {};
