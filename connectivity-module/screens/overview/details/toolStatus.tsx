import { StyleSheet, View } from "react-native";

import { tc } from "#/connectivity-module/host/texts";
import { isBLEAdapterOn } from "#/connectivity-module/state/common/selectors";
import { useModuleDispatch, useModuleSelector, useTool } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { authorizeUIVisible } from "#/connectivity-module/state/tool/selectors";
import { padding, TrlonIconSize } from "#/connectivity-module/ui/looks";
import { TavikBatteryText } from "#/connectivity-module/ui/tavikBatteryText";
import { TavikPowerIcon } from "#/connectivity-module/ui/tavikPowerIcon";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { PowerSource } from "#/connectivity-module/vocabulary/tools";
import { scaleSizeW } from "#/platform/screen";

import { AuthIcon } from "./authIcon";

export const statusHeight = scaleSizeW(50);

/** For Bluetooth tools: the power source and, while the tool has not authorised this phone, an icon to do that. */
export function ToolStatus({ id }: { id: string }) {
  const canBeAsked = useTool(id, authorizeUIVisible);
  const dispatch = useModuleDispatch();
  return (
    <View style={styles.band}>
      <Power id={id} />
      {canBeAsked && (
        <AuthIcon
          text={tc("toolDetail.tapToAuthorizeApp")}
          onPress={() => dispatch(deviceActions.triggerAuthorize({ id })(true))}
        />
      )}
    </View>
  );
}

function Power({ id }: { id: string }) {
  const powerSource = useTool(id, (tool) => tool.powerSource);
  const batteryLevel = useTool(id, (tool) => tool.batteryLevel);
  const isEloAwake = useTool(id, (tool) => tool.isEloAwake);
  const isNear = useTool(id, ({ lastScannedDate }) => Boolean(lastScannedDate));
  const isBluetoothOn = useModuleSelector(isBLEAdapterOn);
  const hasBattery = powerSource === PowerSource.BatteryPowered;
  return (
    <View style={styles.power}>
      <TavikPowerIcon
        {...{ powerSource, batteryLevel, isEloAwake }}
        available={isBluetoothOn && isNear}
        size={TrlonIconSize.xxlarge}
        isAlone={!hasBattery}
      />
      {hasBattery && <TavikBatteryText batteryLevel={batteryLevel} size={TrlonIconSize.small} />}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: statusHeight,
    paddingHorizontal: padding.small,
  },
  power: {
    flexDirection: "row",
    alignItems: "center",
    gap: padding.xxxsmall,
    paddingHorizontal: padding.xxxsmall,
    borderRadius: TrlonIconSize.xxlarge / 2,
    // Keeps the icon visible on any photo.
    backgroundColor: `${ConnectivityColors.white}cc`,
  },
});
