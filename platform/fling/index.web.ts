import type { FlingOf } from "./contract";

// Browsers tell of no momentum: any movement counts.
export const flingProps: FlingOf = (began) => ({ onScroll: began, scrollEventThrottle: 16 });
