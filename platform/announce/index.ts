import type { Announce, LiveRegionProps } from "./contract";

export const announce: Announce = () => undefined;

export const liveRegion: LiveRegionProps = {
  "aria-live": "polite",
  // Otherwise browsers have the previous message read out again.
  ...({ accessibilityAtomic: false } as object),
};
