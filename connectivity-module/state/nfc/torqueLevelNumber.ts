/** The flags of the favourite torque levels as one number, the first of them its lowest bit. */
export const torqueLevelNumber = (flags: readonly (number | boolean)[] = []): number =>
  flags.reduce<number>((sum, flag, level) => sum + Number(flag) * 2 ** level, 0);
