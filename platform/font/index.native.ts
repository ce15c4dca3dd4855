import type { FontFor, TextStart } from "./contract";

// The family name alone: with a `fontWeight` the phone would look for a file of another name.
export const fontFor: FontFor = (weight) => ({ fontFamily: `TavikSans-${weight}` });

// Phones align texts to the left by default. Setting it here would also align a centred text that starts with a styled
// part.
export const textStart: TextStart = {};
