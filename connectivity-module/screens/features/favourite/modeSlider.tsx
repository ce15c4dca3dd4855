import { stopsOf } from "#/connectivity-module/state/tool/choices";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { canBeSet, valueOf } from "#/connectivity-module/state/tool/selectors";

import { SliderCell, type SliderCellProps } from "../frame/sliderCell";

type SpeedOrSoftStart =
  `POWERTRAIN_FAVORITE_MODE_${"" | `HAMMER_${"LEFT" | "RIGHT"}_`}${"MAX_SPEED" | "RAMPUP_TIME"}`;

interface ModeSliderProps extends Omit<SliderCellProps, "stops"> {
  tool: DeviceRecord;
  name: SpeedOrSoftStart;
}

/** Shows what the tool is set to, if not told another `value`. */
export const ModeSlider = ({
  tool,
  name,
  value = valueOf(tool, name),
  disabled = false,
  ...cell
}: ModeSliderProps) => (
  <SliderCell
    {...cell}
    value={value}
    stops={stopsOf(tool.capabilityMetaData?.[name])}
    disabled={disabled || !canBeSet(tool)}
  />
);

/** Whether the tool has reported these settings and its record lists the choices for them. */
export const areOffered = (tool: DeviceRecord, ...names: SpeedOrSoftStart[]): boolean =>
  names.every(
    (name) => valueOf(tool, name) !== undefined && tool.capabilityMetaData?.[name] !== undefined,
  );
