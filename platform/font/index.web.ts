import type { FontFor, TextStart } from "./contract";

// Browsers know a face's weight from its name no more than whether its letters have serifs.
const weights = { Regular: "400", Medium: "500", Bold: "700" } as const;

export const fontFor: FontFor = (weight) => ({
  fontFamily: `TavikSans-${weight}, sans-serif`,
  fontWeight: weights[weight],
});

export const textStart: TextStart = { textAlign: "left" };
