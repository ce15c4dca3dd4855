import type { BluetoothValues } from "#/connectivity-module/state/tool/capabilities";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { canBeSet } from "#/connectivity-module/state/tool/selectors";

import { ApplyButton } from "../frame/applyButton";

interface ApplyChangesProps {
  tool: DeviceRecord;
  changes: BluetoothValues;
  onApply: () => void;
}

/** The button below settings that are written together. */
export const ApplyChanges = ({ tool, changes, onApply }: ApplyChangesProps) => (
  <ApplyButton disabled={!canBeSet(tool) || Object.keys(changes).length === 0} onPress={onApply} />
);
