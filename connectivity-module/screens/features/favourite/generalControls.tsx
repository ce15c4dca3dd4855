import type { ComponentType } from "react";

import type { FavoriteModeItem } from "#/connectivity-module/catalogue/toolUIConfig";
import { tc } from "#/connectivity-module/host/texts";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { canBeSet, valueOf } from "#/connectivity-module/state/tool/selectors";

import { useWrite } from "../frame/useWrite";
import { isForHighAltitude } from "./highAltitude";
import { HighAltitudeSwitch } from "./highAltitudeSwitch";
import { areOffered, ModeSlider } from "./modeSlider";
import { SensitivitySwitch } from "./sensitivitySwitch";

interface ControlProps {
  tool: DeviceRecord;
}

function KickbackControl({ tool }: ControlProps) {
  const write = useWrite(tool);
  const sensitivity = valueOf(tool, "TOOL_FAVORITE_MODE_KICKBACK_SENSITIVITY");
  if (!sensitivity) return null;
  return (
    <SensitivitySwitch
      value={sensitivity}
      disabled={!canBeSet(tool)}
      onChoose={(value) => write({ TOOL_FAVORITE_MODE_KICKBACK_SENSITIVITY: value })}
    />
  );
}

const slider = (quantity: "MAX_SPEED" | "RAMPUP_TIME", texts: "speedLevel" | "softStart") =>
  function GeneralSlider({ tool }: ControlProps) {
    const name = `POWERTRAIN_FAVORITE_MODE_${quantity}` as const;
    const write = useWrite(tool);
    if (!areOffered(tool, name)) return null;
    return (
      <ModeSlider
        tool={tool}
        name={name}
        text={tc(`toolDetail.favoriteMode.${texts}.title`)}
        subText={tc(`toolDetail.favoriteMode.${texts}.content`)}
        disabled={isForHighAltitude(tool, name)}
        onChoose={(value) => write({ [name]: value })}
      />
    );
  };

/** The controls of a favourite mode that has the same settings for all work. Each change is written at once. */
export const generalControls: Readonly<
  Record<FavoriteModeItem["value"], ComponentType<ControlProps>>
> = {
  KickbackControl,
  HighAltitudeMode: HighAltitudeSwitch,
  SpeedLevel: slider("MAX_SPEED", "speedLevel"),
  SoftStart: slider("RAMPUP_TIME", "softStart"),
};
