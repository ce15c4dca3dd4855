/** The browser answers "android" too: it runs the rules of the Android phone that it shows. */
export type PlatformName = "android" | "ios";
