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
