import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/** Spread these over a list or scroll view. */
export interface FlingProps {
  scrollEventThrottle: number;
  onScroll: ScrollHandler;
  onMomentumScrollBegin?: ScrollHandler;
}

/** Tells when the member has set a list moving by hand, before its end can be reached. */
export type UseFling = (began: () => void) => FlingProps;
