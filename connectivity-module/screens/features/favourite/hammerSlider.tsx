import { tc } from "#/connectivity-module/host/texts";
import type { BluetoothValues } from "#/connectivity-module/state/tool/capabilities";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";

import { ModeSlider } from "./modeSlider";

const speedTexts = "toolDetail.favoriteMode.epc.speedLevel";
const softStartTexts = "toolDetail.favoriteMode.epc.softStart";

/** The sliders for hammer drilling, in the order of the page. `row` is the name of a slider in the tools' records. */
export const hammerSliders = [
  {
    row: "rightSpeedLevel",
    name: "POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED",
    texts: speedTexts,
    direction: "forwardMode",
  },
  {
    row: "rightSoftStart",
    name: "POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME",
    texts: softStartTexts,
    direction: "forwardMode",
  },
  {
    row: "leftSpeedLevel",
    name: "POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_MAX_SPEED",
    texts: speedTexts,
    direction: "reverseMode",
  },
  {
    row: "leftSoftStart",
    name: "POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_RAMPUP_TIME",
    texts: softStartTexts,
    direction: "reverseMode",
  },
] as const;

interface HammerSliderProps {
  tool: DeviceRecord;
  slider: (typeof hammerSliders)[number];
  /** Adds the direction of rotation to the title. */
  tellsDirection?: boolean;
  settings: BluetoothValues;
  onChoose: (chosen: BluetoothValues) => void;
}

export function HammerSlider({
  tool,
  slider: { name, texts, direction },
  tellsDirection = false,
  settings,
  onChoose,
}: HammerSliderProps) {
  const suffix = tellsDirection ? `(${tc(`${speedTexts}.${direction}`)})` : "";
  return (
    <>
      <ModeSlider
        tool={tool}
        name={name}
        text={tc(`${texts}.title`) + suffix}
        subText={tc(`${texts}.content`)}
        value={settings[name]}
        onChoose={(value) => onChoose({ [name]: value })}
      />
      <TableCellDivider space="left-side" />
    </>
  );
}
