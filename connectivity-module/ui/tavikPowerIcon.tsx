import { memo } from "react";

import { tc } from "../host/texts";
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
  /** Draws the battery in grey while the tool cannot be reached. */
  greyOut?: boolean;
  size?: number;
  /** No text beside the icon says the same, so it needs a label for screen readers. */
  isAlone?: boolean;
}

const { lightGray, tavikGreen70 } = ConnectivityColors;

const batteryStatus = (percent?: number) =>
  `${tc("help.sectionTitles.batteryStatus")} ${percent === undefined ? tc("error.notAvailable") : `${percent}%`}`;

/** What a tool runs on. */
export const TavikPowerIcon = memo(function TavikPowerIcon({
  powerSource,
  batteryLevel,
  isEloAwake = false,
  available = true,
  greyOut = false,
  size = TrlonIconSize.normal,
  isAlone = false,
}: TavikPowerIconProps) {
  return powerSource === PowerSource.BatteryPowered ? (
    <TavikBatteryIcon
      batteryLevel={batteryLevel}
      size={size}
      color={greyOut && !available ? lightGray : undefined}
      accessibilityLabel={isAlone ? batteryStatus(batteryLevel) : undefined}
    />
  ) : (
    <TavikICPlug
      width={size}
      height={size}
      color={isEloAwake && available ? tavikGreen70 : lightGray}
      accessibilityLabel={isAlone ? tc("spoken.corded") : undefined}
    />
  );
});
