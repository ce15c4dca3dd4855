import type { ScrollViewProps } from "react-native";

/** Spread these over a list or scroll view. */
export type FlingProps = Pick<
  ScrollViewProps,
  "onScroll" | "scrollEventThrottle" | "onMomentumScrollBegin"
>;

/** Tells when the member has set a list moving. It comes before the list reports that its end is near. */
export type FlingOf = (began: () => void) => FlingProps;
