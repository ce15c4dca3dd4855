import type { FlingOf } from "./contract";

export const flingProps: FlingOf = (began) => ({ onMomentumScrollBegin: began });
