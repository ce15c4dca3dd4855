import type { FontFor, TextStart } from "./contract";

// Browsers can't tell from a font's name how heavy it is, or whether it has serifs.
const weights = { Regular: "400", Medium: "500", Bold: "700" } as const;

export const fontFor: FontFor = (weight) => ({
  fontFamily: `TavikSans-${weight}, sans-serif`,
  fontWeight: weights[weight],
});

export const textStart: TextStart = { textAlign: "left" };
