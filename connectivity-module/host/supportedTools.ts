import { isRepairedPowerTool, powerToolMasterData } from "../catalogue/toolMasterData";
import { getConfig } from "./config";

/** Whether the app shows a tool. A repaired one counts by its electronics alone. */
export function isSupportedPowerTool(eloNumber: string, bareToolNumber?: string): boolean {
  if (getConfig().disabledElos.includes(eloNumber)) return false;
  const entry = powerToolMasterData.get(eloNumber);
  if (!entry) return false;
  return (
    isRepairedPowerTool(bareToolNumber) ||
    entry.tools.some((tool) => tool.baretoolNumbers.some((number) => number === bareToolNumber))
  );
}
