/**
 * Versions in which the tools' tags speak: the app knows those from `MIN` to `MAX`. From 2.2.0 on each conversation
 * has a session of its own.
 */
export const DynamicProtocolVersion = {
  MIN: "2.0.0",
  V2_1_4: "2.1.4",
  V2_2_0: "2.2.0",
  MAX: "2.2.0",
} as const;

/**
 * Versions in which tags without electronics speak. Each of them signs with another digest, and 1.1.0 with one that leaves
 * room on the smallest chip.
 */
export const PassiveProtocolVersion = {
  MIN: "1.0.0",
  V1_0_0: "1.0.0",
  V1_1_0: "1.1.0",
  MAX: "1.2.0",
} as const;

const numbersOf = (version: string) => version.split(".").map((part) => parseInt(part, 10));

/** Above 0 when the first is newer, below when it is older; not a number when one of them is no version. */
export function compareVersions(one: string, other: string): number {
  const numbers = numbersOf(one);
  const others = numbersOf(other);
  for (let at = 0; at < 3; at++) {
    const step = (numbers[at] ?? 0) - (others[at] ?? 0);
    if (step !== 0) return step;
  }
  return 0;
}

/** Both ends included. A text that is no version lies nowhere. */
export const isVersionWithin = (
  { MIN, MAX }: { MIN: string; MAX: string },
  version: string,
): boolean =>
  /^\d+\.\d+\.\d+$/.test(version) &&
  compareVersions(version, MIN) >= 0 &&
  compareVersions(version, MAX) <= 0;
