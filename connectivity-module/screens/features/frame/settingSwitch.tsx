import type { BluetoothValues } from "#/connectivity-module/state/tool/capabilities";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { canBeSet, valueOf } from "#/connectivity-module/state/tool/selectors";
import { SwitchCell } from "#/connectivity-module/ui/switchCell";

import { useWrite } from "./useWrite";

/** The settings that are on or off. */
type SwitchName = {
  [Name in keyof BluetoothValues]-?: [BluetoothValues[Name]] extends [boolean | undefined]
    ? Name
    : never;
}[keyof BluetoothValues];

interface SettingSwitchProps {
  tool: DeviceRecord;
  name: SwitchName;
  text: string;
  disabled?: boolean;
  /** Called as soon as the write was requested, before the tool has answered. */
  onSwitched?: (isOn: boolean) => void;
}

/** Switches a function of a Bluetooth tool. */
export function SettingSwitch({
  tool,
  name,
  text,
  disabled = !canBeSet(tool),
  onSwitched,
}: SettingSwitchProps) {
  const write = useWrite(tool);
  return (
    <SwitchCell
      text={text}
      value={valueOf(tool, name) ?? false}
      disabled={disabled}
      greyOut={disabled}
      onValueChange={(isOn) => {
        write({ [name]: isOn });
        onSwitched?.(isOn);
      }}
    />
  );
}
