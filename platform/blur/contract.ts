import type { ViewStyle } from "react-native";

/** Lets see that there is something, and not read it. */
export type Blurred = Pick<ViewStyle, "filter" | "opacity">;
