import { textEnum } from "../../vocabulary/textEnum";

// How whoever uses this library can sort tools. Its own tables need neither.

export enum PowerSource {
  MainsPowered = 0,
  BatteryPowered = 1,
}

export const ToolCategory = textEnum(
  "DRILL",
  "ANGLE_GRINDER",
  "RIVET_GUN",
  "HAMMER_DRILL",
  "DEMOLITION_HAMMER",
  "GRINDER",
  "SCREWDRIVER",
);
export type ToolCategory = keyof typeof ToolCategory;
