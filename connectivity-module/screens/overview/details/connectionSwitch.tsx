import { tc } from "#/connectivity-module/host/texts";
import { isBLEAdapterOn } from "#/connectivity-module/state/common/selectors";
import { useModuleDispatch, useModuleSelector, useTool } from "#/connectivity-module/state/hooks";
import { pageActions } from "#/connectivity-module/state/pages";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { TavikICBluetooth } from "#/connectivity-module/ui/icons";
import { TrlonIconSize } from "#/connectivity-module/ui/looks";
import { SwitchCell } from "#/connectivity-module/ui/switchCell";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

const isOn = ({ connected, _status }: DeviceRecord): boolean =>
  Boolean(connected || _status?.connecting) && !_status?.disconnecting;

/** An attempt to connect cannot be taken back. */
const canSwitch = ({ connected, lastScannedDate, _status }: DeviceRecord): boolean =>
  Boolean(connected || lastScannedDate) && !_status?.connecting;

export function ConnectionSwitch({ id }: { id: string }) {
  const value = useTool(id, isOn) ?? false;
  const isEnabled = useTool(id, canSwitch);
  const isBluetoothOn = useModuleSelector(isBLEAdapterOn);
  const dispatch = useModuleDispatch();
  return (
    <SwitchCell
      icon={<TavikICBluetooth size={TrlonIconSize.xlarge} color={ConnectivityColors.black} />}
      text={tc("toolDetail.connection")}
      value={value}
      disabled={!isBluetoothOn || !isEnabled}
      onValueChange={(toOn) => dispatch(pageActions.toolDetailConnectionToggled(id, toOn))}
    />
  );
}
