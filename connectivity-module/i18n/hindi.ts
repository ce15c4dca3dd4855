import type { ModuleLanguage } from "./en";

export const hindi: ModuleLanguage = {};
