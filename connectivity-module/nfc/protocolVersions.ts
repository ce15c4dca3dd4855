/**
 * Protocol versions of tools that are read and set through their tag. The app supports those from `MIN` to `MAX`. From
 * 2.2.0 on each conversation has its own session number.
 */
export const DynamicProtocolVersion = {
  MIN: "2.0.0",
  V2_1_4: "2.1.4",
  V2_2_0: "2.2.0",
  MAX: "2.2.0",
} as const;

/**
 * Protocol versions of the tags on tools without electronics. Each version signs with another hash. 1.1.0 is for the
 * smallest chip, which has no room for the signature of 1.2.0.
 */
export const PassiveProtocolVersion = {
  MIN: "1.0.0",
  V1_0_0: "1.0.0",
  V1_1_0: "1.1.0",
  MAX: "1.2.0",
} as const;

const numbersOf = (version: string) => version.split(".").map((part) => parseInt(part, 10));

/** Above 0 if the first version is newer, below 0 if it is older, NaN if one of them is not a version. */
export function compareVersions(one: string, other: string): number {
  const numbers = numbersOf(one);
  const others = numbersOf(other);
  for (let at = 0; at < 3; at++) {
    const step = (numbers[at] ?? 0) - (others[at] ?? 0);
    if (step !== 0) return step;
  }
  return 0;
}

/** `MIN` and `MAX` are included. False for a text that is not a version. */
export const isVersionWithin = (
  { MIN, MAX }: { MIN: string; MAX: string },
  version: string,
): boolean =>
  /^\d+\.\d+\.\d+$/.test(version) &&
  compareVersions(version, MIN) >= 0 &&
  compareVersions(version, MAX) <= 0;
