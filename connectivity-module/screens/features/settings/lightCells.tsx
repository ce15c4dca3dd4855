import { tc } from "#/connectivity-module/host/texts";
import { numbersOf, stopsOf } from "#/connectivity-module/state/tool/choices";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { canBeSet, selectCapabilityData } from "#/connectivity-module/state/tool/selectors";

import { PickerCell } from "../frame/pickerCell";
import { SliderCell } from "../frame/sliderCell";
import { useWrite } from "../frame/useWrite";

interface LightCellProps {
  tool: DeviceRecord;
  light: "WORKLIGHT" | "CONTROL_PANEL";
}

/** How long the light stays on after the trigger is released. */
export function AfterglowCell({ tool, light }: LightCellProps) {
  const write = useWrite(tool);
  const name = `TOOL_${light}_AFTERGLOW_DURATION` as const;
  const afterglow = selectCapabilityData(tool, name);
  if (!afterglow) return null;

  const seconds = numbersOf(afterglow.meta);
  const range = `${seconds[0]}-${seconds.at(-1)}`;
  return (
    <PickerCell
      text={tc("toolDetail.commonAfterGlow.label")}
      subText={seconds.length > 0 ? tc("toolDetail.commonAfterGlow.range", { range }) : undefined}
      value={afterglow.data}
      values={seconds}
      textOf={(value) => `${value} ${tc("toolDetail.commonAfterGlow.durationUnit")}`}
      disabled={!canBeSet(tool)}
      onChoose={(value) => write({ [name]: value })}
    />
  );
}

export function BrightnessCell({ tool, light }: LightCellProps) {
  const write = useWrite(tool);
  const name = `TOOL_${light}_BRIGHTNESS` as const;
  const brightness = selectCapabilityData(tool, name);
  if (!brightness) return null;

  return (
    <SliderCell
      text={tc("toolDetail.commonBrightness.brightness")}
      subText={tc("toolDetail.commonBrightness.range")}
      value={brightness.data}
      stops={stopsOf(brightness.meta)}
      disabled={!canBeSet(tool)}
      onChoose={(value) => write({ [name]: value })}
    />
  );
}
