import { textEnum } from "../../vocabulary/textEnum";

// For callers that sort tools by kind. The library itself uses neither.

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
