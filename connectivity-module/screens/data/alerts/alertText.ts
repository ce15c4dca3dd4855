import { findText } from "#/connectivity-module/host/texts";

/** Alerts are stored with the keys of their texts, so that they read in the member's present language. */
export const alertText = (key = ""): string => findText(key) ?? "";
