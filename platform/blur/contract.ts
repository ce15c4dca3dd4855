import type { ViewStyle } from "react-native";

/** Shows that there is something, without making it readable. */
export type Blurred = Pick<ViewStyle, "filter" | "opacity">;
