import { colorCodes } from "./palettes";

/** Colours by purpose. Take one from a palette only for a thing that has a colour of its own. */
export const colors = {
  /** Buttons, links, labels of forms, the chosen entry. */
  primary: colorCodes.C,
  /** Stands out beside the primary colour: steps reached, progress, matches. */
  accent: colorCodes.H,
  /** Warnings, what must be filled in, how many are new. */
  danger: colorCodes.D,
  success: colorCodes.TAVIK_GREEN_50,

  text: colorCodes.black,
  quietText: colorCodes.L,
  faintText: colorCodes.TAVIK_GRAY_40,
  /** Placeholders in the rows of a form. */
  placeholder: colorCodes.K,
  /** Placeholders in boxes, and what is off, done or still ahead. */
  off: colorCodes.O,
  /** Texts and marks on blue, red or a picture. */
  onDark: colorCodes.white,

  ground: colorCodes.white,
  /** Recessed parts of a page. */
  paleGround: colorCodes.P,
  /** Cards and boxes on a white page. */
  card: colorCodes.TAVIK_GRAY_95,
  /** Bands between sections. */
  band: colorCodes.N,
  /** Pressed rows, and what belongs to the primary colour. */
  tint: colorCodes.M,
  /** The title bar, and pages as dark as it. */
  bar: colorCodes.S,
  line: colorCodes.J,
  /** Around boxes to type in, and arrows at the end of a row. */
  frame: colorCodes.I,
} as const;
