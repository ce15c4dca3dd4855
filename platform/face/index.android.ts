import type { FaceOf } from "./contract";

// The name alone: with a weight beside it the phone would look for a file of another name.
export const faceOf: FaceOf = (weight) => ({ fontFamily: `TavikSans-${weight}` });
