import type { PlatformName } from "./contract";

export const platformName: PlatformName = "ios";
