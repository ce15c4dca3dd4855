// prettier-ignore
const steps = [
  "95", "90", "85", "80", "75", "70", "65", "60", "55", "50",
  "45", "40", "35", "30", "25", "20", "15", "10", "05",
] as const;

/** The tonal scales, each from its near-white tint (95) to its near-black shade (05). */
const hues = {
  GRAY: "EFF1F2 E0E2E5 D0D4D8 C1C7CC B2B9C0 A4ABB3 979EA4 8A9097 7D8389 71767C 656A6F 595E62 4E5256 43464A 383B3E 2E3033 242527 1A1B1C 0F1011",
  PURPLE:
    "F9ECF8 EFD9EE E5C5E4 DBB2DA D19FD0 C68DC6 BB7ABC B067B2 A553A8 9A3F9E 8B388E 7D327F 6F2B70 612562 531F53 461946 391338 2D0E2B 22061F",
  BLUE: "E8F1FF D0E4FF B7D7FF 9CCAFF 7EBDFF 69AFF4 53A2E9 3795DF 0088D4 007BC0 006EAD 00629A 005587 004975 003E64 033251 05273F 051C2E 00101E",
  TURQUOISE:
    "DDF5F4 C9E8E7 B5DBDB A2CECE 8EC1C2 7AB4B6 65A7AA 4F9B9E 368E93 128287 137479 13676B 125A5D 114D50 104143 0E3537 0B2A2B 091F1F 001414",
  GREEN:
    "DDF6E4 C8EAD2 B4DDC0 9FD1AE 8BC59D 76B98C 61AC7B 4AA06A 30945A 00884A 067A42 0A6C3B 0C5E33 0D512C 0D4425 0D371E 0B2B17 092010 001505",
  YELLOW:
    "FFEFD1 FDDFA6 F7D07B F0C14D E6B200 D4A500 C19800 B08B00 9E7F00 8F7305 816708 735C0A 65510C 58460C 4B3B0C 3E300B 322609 271D05 1C1300",
  RED: "FFEBE9 FFD7CF FFC3B5 FFAF9C FF9B84 FF866C FF7054 FA583C F43B25 ED0007 D5020A BE040C A7050D 91060D 7B060C 66050B 520408 3E0304 2D0000",
};

type Tone = `TAVIK_${keyof typeof hues}_${(typeof steps)[number]}`;

const tones = Object.fromEntries(
  Object.entries(hues).flatMap(([hue, colours]) =>
    colours.split(" ").map((colour, at) => [`TAVIK_${hue}_${steps[at]}`, `#${colour}`]),
  ),
) as Record<Tone, string>;

export const colorScale = {
  WHITE: "#FFFFFF",
  BLACK: "#000000",
  ...tones,
  TAVIK_GRAY_96: "#F5F5F5",
  TAVIK_BLUE_ICON: "#005691",
  BLUE_ROUND_BG: "#005691",
  BLUE_01: "#008ECF",
  GRAY_00: "#EBEBEB",
  GRAY_01: "#CCCCCC",
  GRAY_02: "#BFC0C2",
  GRAY_03: "#999999",
  GRAY_04: "#555555",
} as const;

export const colorCodes = {
  white: "#FFFFFF",
  black: "#000000",
  A: "#013B69",
  B: "#003B6A",
  /** Primary blue: row labels, primary buttons. */
  C: "#005691",
  /** Red: mandatory star, warnings. */
  D: "#EA0016",
  E: "#003B6A",
  F: "#003B6A",
  G: "#003B6A",
  H: "#008ECF",
  I: "#BFC0C2",
  /** Underline of form rows. */
  J: "#E0E0E0",
  /** Placeholders and disabled texts. */
  K: "#CCCCCC",
  L: "#555555",
  M: "#E6F3FA",
  /** Gap between sections. */
  N: "#EBEBEB",
  O: "#999999",
  P: "#F9F9F9",
  R: "#EEEEEE",
  /** Title bar. */
  S: "#003D6A",
  T: "#00558D",
  U: "#7F7F7F",
  /** The gold of the points pages. */
  Y: "#c9b45d",
  RGB_C: [0, 86, 145, 1],
  RGB_WHITE: [255, 255, 255, 1],
  YELLOW_BG: "#FFEFD1",
  YELLOW_FONT: "#9E7F00",
  BLUE_BG: "#EFF1F2",
  BLUE_FONT: "#005691",
  WHITE: "#FFFFFF",
  BLACK: "#000000",
  ...tones,
} as const;

export const statusColors = {
  primary: "#005691",
  failed: "#EA0016",
  processing: "#FCAF17",
  newStatus: "#94C150",
  gray: "#F7F8F8",
  light: "rgb(191, 192, 194)",
  lightText: "rgb(82, 95, 107)",
  deepGray: "rgb(247, 248, 248)",
  black: "rgb(0, 0, 0)",
  tavik_red_w25: "#ef4050",
  tavik_yellow: "#fcaf17",
  tavik_red50: "#ed0007",
} as const;

const brand = {
  tavikRed: "#EA0016",
  tavikFuchsia: "#B90276",
  tavikViolet: "#50237F",
  tavikDarkBlue: "#005691",
  tavikLightBlue: "#008ECF",
  tavikTurquoise: "#00A8B0",
  tavikLightGreen: "#78BE20",
  tavikDarkGreen: "#006249",
  tavikLightGray: "#BFC0C2",
  tavikDarkGray: "#525F6B",
  tavikYellow: "#FCAF17",
} as const;

/** How much white (W) or black (B) is mixed into a brand colour. */
const mixtures = {
  W75: [255, 0.75],
  W50: [255, 0.5],
  W25: [255, 0.25],
  "": [0, 0],
  B25: [0, 0.25],
  B50: [0, 0.5],
  B75: [0, 0.75],
} as const;

function mix(colour: string, [light, share]: readonly [number, number]): string {
  const channels = [1, 3, 5].map((at) => {
    const channel = parseInt(colour.slice(at, at + 2), 16);
    return Math.round(channel + (light - channel) * share)
      .toString(16)
      .padStart(2, "0");
  });
  return `#${channels.join("").toUpperCase()}`;
}

const brandTones = Object.fromEntries(
  Object.entries(brand).flatMap(([name, colour]) =>
    Object.entries(mixtures).map(([suffix, mixture]) => [name + suffix, mix(colour, mixture)]),
  ),
) as Record<`${keyof typeof brand}${keyof typeof mixtures}`, string>;

export const COLOR = {
  ...brandTones,
  backgroundColor: "#EBEBEB",
  fancyBlack: "#333333",
  white: "#FFFFFF",
  black: "#000000",
} as const;

/** Glyphs of the font "iconfont". */
export const icons = {
  /** Badge of a tool with full service. */
  fs: "\ue644",
} as const;
