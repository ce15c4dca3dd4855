import type { CapabilityName } from "../vocabulary/capabilities";

const brightness = {
  lower: "toolDetail.commonBrightness.adjustment.lower",
  mid: "toolDetail.commonBrightness.adjustment.mid",
  higher: "toolDetail.commonBrightness.adjustment.higher",
} as const;
export const speed = {
  lower: "toolDetail.favoriteMode.adjustment.lower",
  mid: "toolDetail.favoriteMode.adjustment.mid",
  higher: "toolDetail.favoriteMode.adjustment.higher",
} as const;
export const speedLevel = {
  lower: "toolDetail.favoriteMode.speedLevel.adjustment.lower",
  mid: "toolDetail.favoriteMode.speedLevel.adjustment.mid",
  higher: "toolDetail.favoriteMode.speedLevel.adjustment.higher",
} as const;
export const softStart = {
  short: "toolDetail.favoriteMode.softStart.adjustment.short",
  mid: "toolDetail.favoriteMode.softStart.adjustment.mid",
  long: "toolDetail.favoriteMode.softStart.adjustment.long",
} as const;

type TextOf<Texts> = Texts extends object ? Texts[keyof Texts] : never;

/** A place on a slider. The first and the last one always have a text. */
export interface Stop {
  readonly text?: TextOf<typeof brightness | typeof speed | typeof speedLevel | typeof softStart>;
  readonly value: number;
}

/** What a settings page offers for one capability. */
export type CapabilityMeta =
  | { readonly availableValues: readonly Stop[] }
  | {
      readonly numberOptionsGenerator: {
        readonly minValue: number;
        /** Not offered itself, except for the count of speed levels. */
        readonly maxValue: number;
        readonly step: number;
      };
    };

export type CapabilityMetaData = Readonly<Partial<Record<CapabilityName, CapabilityMeta>>>;

export const stops = (...availableValues: Stop[]): CapabilityMeta => ({ availableValues });
/** `numbers(0, 60)` offers 0 to 59. */
export const numbers = (minValue: number, maxValue: number): CapabilityMeta => ({
  numberOptionsGenerator: { minValue, maxValue, step: 1 },
});

export const worklightAfterglow = { TOOL_WORKLIGHT_AFTERGLOW_DURATION: numbers(0, 100) };
export const worklightBrightness = {
  TOOL_WORKLIGHT_BRIGHTNESS: stops(
    { text: brightness.lower, value: 33 },
    { text: brightness.mid, value: 65 },
    { text: brightness.higher, value: 100 },
  ),
};
export const panelAfterglow = { TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: numbers(5, 100) };
export const panelBrightness = {
  TOOL_CONTROL_PANEL_BRIGHTNESS: stops(
    { text: brightness.lower, value: 40 },
    { text: brightness.mid, value: 70 },
    { text: brightness.higher, value: 100 },
  ),
};
const speedLevels = { POWERTRAIN_SPEED_LEVELS_COUNT: numbers(2, 6) };

export const threeSpeeds = stops(
  { text: speed.lower, value: 70 },
  { text: speed.mid, value: 85 },
  { text: speed.higher, value: 100 },
);
const fiveSpeeds = stops(
  { text: speed.lower, value: 70 },
  { value: 85 },
  { text: speed.mid, value: 90 },
  { value: 95 },
  { text: speed.higher, value: 100 },
);
export const rampUpTimes = stops(
  { text: softStart.short, value: 10 },
  { value: 50 },
  { value: 150 },
  { text: softStart.long, value: 300 },
);

/** For grinders with speed levels. */
export const grinderChoices: CapabilityMetaData = {
  ...speedLevels,
  ...panelAfterglow,
  ...panelBrightness,
};
export const largeHammerChoices: CapabilityMetaData = {
  ...worklightAfterglow,
  ...panelAfterglow,
  ...panelBrightness,
  POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED: fiveSpeeds,
  POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME: rampUpTimes,
};
