import type { ViewProps } from "react-native";

/** Has a phone's screen reader say something that appears by itself. */
export type Announce = (text: string) => void;

/** Makes a view a live region where the screen reader announces by itself what appears in one: in browsers. */
export type LiveRegionProps = Pick<ViewProps, "aria-live">;
