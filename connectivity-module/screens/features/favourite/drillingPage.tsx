import type { ToolUIConfig } from "#/connectivity-module/catalogue/toolUIConfig";
import { tc } from "#/connectivity-module/host/texts";
import type { BluetoothValues } from "#/connectivity-module/state/tool/capabilities";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { canBeSet, valueOf } from "#/connectivity-module/state/tool/selectors";
import { FeatureSeparator } from "#/connectivity-module/ui/separators";
import { SwitchCell } from "#/connectivity-module/ui/switchCell";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";

import { SettingPage } from "../frame/settingPage";
import { usePressedWrite } from "../frame/usePressedWrite";
import { useWrite } from "../frame/useWrite";
import { ApplyChanges } from "./applyChanges";
import { HammerSlider, hammerSliders } from "./hammerSlider";
import { SensitivitySwitch } from "./sensitivitySwitch";
import { useStagedSettings } from "./useStagedSettings";

const kickbackOn = "TOOL_FAVORITE_MODE_HAMMER_KICKBACK_ON";
const sensitivity = "TOOL_FAVORITE_MODE_HAMMER_KICKBACK_SENSITIVITY";
/** Switching the kickback control off also resets its sensitivity, so that it is regular when switched on again. */
const noKickbackControl = { [kickbackOn]: false, [sensitivity]: "REGULAR" } as const;

const settingsOf = (tool: DeviceRecord): BluetoothValues => ({
  ...Object.fromEntries(hammerSliders.map(({ name }) => [name, valueOf(tool, name)])),
  [kickbackOn]: valueOf(tool, kickbackOn) ?? false,
  // The switch has only "earlier" and "regular".
  [sensitivity]: valueOf(tool, sensitivity) === "EARLIER" ? "EARLIER" : "REGULAR",
});

interface DrillingPageProps {
  tool: DeviceRecord;
  rows: NonNullable<ToolUIConfig["favoriteMenu"]>["drilling"];
}

/** How a hammer drills in its favourite mode. */
export function DrillingPage({ tool, rows }: DrillingPageProps) {
  const { settings, changes, choose } = useStagedSettings(settingsOf(tool));
  const write = useWrite(tool);
  const [writeWithPress, question] = usePressedWrite(tool);
  const isEnabled = canBeSet(tool);

  const apply = () => {
    if (changes[kickbackOn] === false) writeWithPress({ ...changes, ...noKickbackControl });
    else write(changes);
  };
  return (
    <SettingPage tool={tool} title="toolDetail.favoriteMode.epc.title">
      <FeatureSeparator type="division-top" />
      {hammerSliders
        .filter(({ row }) => rows[row])
        .map((slider) => (
          <HammerSlider
            key={slider.row}
            tool={tool}
            slider={slider}
            tellsDirection={rows.subtip}
            settings={settings}
            onChoose={choose}
          />
        ))}
      <FeatureSeparator type="section" />
      {rows.kickbackControl && (
        <>
          <SwitchCell
            text={tc("toolDetail.favoriteMode.kickback.title")}
            value={settings[kickbackOn]}
            onValueChange={(isOn) => choose(isOn ? { [kickbackOn]: true } : noKickbackControl)}
            disabled={!isEnabled}
            greyOut={!isEnabled}
          />
          <TableCellDivider space="left-side" />
        </>
      )}
      {rows.kickbackSensitivity && (
        <SensitivitySwitch
          value={settings[sensitivity]}
          subText={tc("toolDetail.favoriteMode.kickback.content")}
          isSecond={rows.kickbackControl}
          disabled={!isEnabled || (rows.kickbackControl && settings[kickbackOn] !== true)}
          onChoose={(value) => choose({ [sensitivity]: value })}
        />
      )}
      <ApplyChanges tool={tool} changes={changes} onApply={apply} />
      {question}
    </SettingPage>
  );
}
