import { memo } from "react";

import { ConnectivityColors } from "../vocabulary/palette";
import { PowerSource } from "../vocabulary/tools";
import { TavikICPlug } from "./drawnIcons";
import { TrlonIconSize } from "./looks";
import { TavikBatteryIcon } from "./tavikBatteryIcon";

interface TavikPowerIconProps {
  powerSource?: PowerSource;
  /** In percent. */
  batteryLevel?: number;
  /** Whether the tool's electronics are awake. */
  isEloAwake?: boolean;
  /** Whether the tool can be reached. */
  available?: boolean;
  /** Draws the battery of a tool that cannot be reached without the colour of its level. */
  greyOut?: boolean;
  size?: number;
}

const { lightGray, tavikGreen70 } = ConnectivityColors;

/** What a tool runs on. */
export const TavikPowerIcon = memo(function TavikPowerIcon({
  powerSource,
  batteryLevel,
  isEloAwake = false,
  available = true,
  greyOut = false,
  size = TrlonIconSize.normal,
}: TavikPowerIconProps) {
  return powerSource === PowerSource.BatteryPowered ? (
    <TavikBatteryIcon
      batteryLevel={batteryLevel}
      size={size}
      color={greyOut && !available ? lightGray : undefined}
    />
  ) : (
    <TavikICPlug
      width={size}
      height={size}
      color={isEloAwake && available ? tavikGreen70 : lightGray}
    />
  );
});
