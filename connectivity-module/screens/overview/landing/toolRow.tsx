import { StyleSheet, TouchableOpacity, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { formatTime } from "#/connectivity-module/host/dates";
import { tc } from "#/connectivity-module/host/texts";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { displayToolName } from "#/connectivity-module/state/tool/selectors";
import { ConnectionStatusIcon } from "#/connectivity-module/ui/bluetoothSigns";
import { DeviceCell } from "#/connectivity-module/ui/deviceCell";
import { BluetoothFrameError } from "#/connectivity-module/ui/drawnIcons";
import { padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TavikPowerIcon } from "#/connectivity-module/ui/tavikPowerIcon";
import { useModuleNavigation } from "#/connectivity-module/ui/useModuleNavigation";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";
import { SwipeRow } from "#/platform/swipeRow";

import { useAskToRemove } from "./removal";

interface ToolRowProps {
  tool: DeviceRecord;
  /** The tool is in range. */
  isNear: boolean;
  /** Pushed aside, so that it can be removed. */
  isOpen: boolean;
  onTurn: (isOpen: boolean) => void;
}

/** A tool that is not connected: a tap opens its page, a push to the left offers to remove it. */
export function ToolRow({ tool, isNear, isOpen, onTurn }: ToolRowProps) {
  const { id, serialNumber = "", lastSeenDate, isNfc } = tool;
  const name = displayToolName(tool);
  const navigation = useModuleNavigation();
  const askToRemove = useAskToRemove();
  const remove = () => {
    onTurn(false);
    askToRemove(id);
  };
  return (
    <SwipeRow
      isOpen={isOpen}
      onTurn={onTurn}
      action={
        <TouchableOpacity
          role="button"
          accessibilityLabel={`${tc("landing.menu.remove")} ${name}`}
          onPress={remove}
          style={styles.action}
        >
          <Text style={styles.remove}>{tc("landing.menu.remove")}</Text>
        </TouchableOpacity>
      }
    >
      <DeviceCell
        tool={tool}
        title={name}
        subTitle={`${tc("landing.serialNumber")} ${serialNumber}\n${tc("landing.lastSeen")} ${formatTime(lastSeenDate) ?? tc("error.notAvailable")}`}
        rightIcon={!isNfc && <Signs {...{ tool, isNear }} />}
        onPress={() => navigation.navigate("toolDetailsPage", { id })}
        // With a phone's screen reader nobody can push the row aside.
        accessibilityActions={[{ name: "remove", label: tc("landing.menu.remove") }]}
        onAccessibilityAction={remove}
      />
    </SwipeRow>
  );
}

const { error, lightGray, tavikRedError, white } = ConnectivityColors;

function Signs({ tool, isNear }: Pick<ToolRowProps, "tool" | "isNear">) {
  const { coinLow, powerSource, batteryLevel, isEloAwake } = tool;
  return (
    <View style={styles.signs}>
      {coinLow && (
        <BluetoothFrameError
          color={isNear ? tavikRedError : lightGray}
          accessibilityLabel={tc("help.sectionTitles.coinCellBatteryLow")}
        />
      )}
      <TavikPowerIcon
        isAlone
        greyOut
        available={isNear}
        {...{ powerSource, batteryLevel, isEloAwake }}
      />
      <ConnectionStatusIcon
        available={isNear}
        connected={tool.connected}
        connectedByOther={tool.isConnectedToMobileClient}
        connecting={tool._status?.connecting}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  action: {
    justifyContent: "center",
    minWidth: scaleSizeW(90),
    paddingHorizontal: padding.normal,
    backgroundColor: error,
  },
  remove: { ...TrlonTextStyles.regular.normal, color: white, textAlign: "center" },
  signs: { flexDirection: "row", alignItems: "center", gap: padding.xxxsmall },
});
