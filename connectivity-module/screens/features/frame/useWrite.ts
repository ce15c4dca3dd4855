import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import type { BluetoothValues } from "#/connectivity-module/state/tool/capabilities";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";

/**
 * Writes settings to a Bluetooth tool. `valueOf` returns the new values at once, and the old ones again if the write
 * fails. With `pressWithinMs`, somebody has to confirm the change on the tool itself within that time.
 */
export function useWrite({ id }: Pick<DeviceRecord, "id">) {
  const dispatch = useModuleDispatch();
  return (values: BluetoothValues, pressWithinMs?: number) => {
    dispatch(deviceActions.writeCapabilitiesDataToDevice({ id })(values, pressWithinMs));
  };
}
