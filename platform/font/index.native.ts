import type { FontFor, TextStart } from "./contract";

// The name alone: with a weight beside it the phone would look for a file of another name.
export const fontFor: FontFor = (weight) => ({ fontFamily: `TavikSans-${weight}` });

// The phone does so by itself. Said here, it would also hold for the first words of a centred text that have a look of their own.
export const textStart: TextStart = {};
