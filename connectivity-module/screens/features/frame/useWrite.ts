import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import type { BluetoothValues } from "#/connectivity-module/state/tool/capabilities";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";

/**
 * Sets a Bluetooth tool. `valueOf` gives the new values from then on, and those that the tool holds when it does not take
 * them. `pressWithinMs`: somebody has to confirm the change on the tool itself.
 */
export function useWrite({ id }: Pick<DeviceRecord, "id">) {
  const dispatch = useModuleDispatch();
  return (values: BluetoothValues, pressWithinMs?: number) => {
    dispatch(deviceActions.writeCapabilitiesDataToDevice({ id })(values, pressWithinMs));
  };
}
