import { useEffect, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { commonActions } from "#/connectivity-module/state/common/common";
import { openedMenuDeviceId } from "#/connectivity-module/state/common/selectors";
import { useModuleDispatch, useModuleSelector } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import {
  displayToolName,
  getNumberOfUnreadAlert,
} from "#/connectivity-module/state/tool/selectors";
import { ConnectionStatusIcon } from "#/connectivity-module/ui/bluetoothSigns";
import { BluetoothFrameError } from "#/connectivity-module/ui/drawnIcons";
import {
  TavikICAlertWarning,
  TavikICDelete,
  TavikICLinkBroken,
  TavikICLinkConnected,
  TavikICOptions,
} from "#/connectivity-module/ui/icons";
import { margin, padding, TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TavikMenu, TavikMenuItem } from "#/connectivity-module/ui/tavikMenu";
import { TavikPowerIcon } from "#/connectivity-module/ui/tavikPowerIcon";
import { ToolPicture } from "#/connectivity-module/ui/toolPicture";
import { useModuleNavigation } from "#/connectivity-module/ui/useModuleNavigation";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

import { useAskToRemove } from "./removal";

const { _red, black, darkGray, lightGray50, tavikRedError, white } = ConnectivityColors;

/** The background of icons, which could not be seen on a dark photo. */
const onPhoto = `${white}cc`;

/** A tap on the card opens the tool's page. The options icon opens a menu. */
export function ConnectedToolCard({ tool }: { tool: DeviceRecord }) {
  const { id, serialNumber = "", coinLow, powerSource, batteryLevel, isEloAwake } = tool;
  const navigation = useModuleNavigation();
  const dispatch = useModuleDispatch();
  const isMenuOpen = useModuleSelector((state) => openedMenuDeviceId(state) === id);
  const hasJustClosed = useJustClosed(isMenuOpen);
  const openPage = () => {
    if (!hasJustClosed) navigation.navigate("toolDetailsPage", { id });
  };
  return (
    <View style={styles.card}>
      <TouchableOpacity role="button" activeOpacity={0.7} onPress={openPage}>
        <ToolPicture tool={tool} style={styles.picture} />
        <View style={styles.marks}>
          <TavikICLinkConnected size={TrlonIconSize.xlarge} />
          {getNumberOfUnreadAlert(tool) > 0 && (
            <TavikICAlertWarning
              size={TrlonIconSize.xlarge}
              color={tavikRedError}
              accessibilityLabel={tc("spoken.newAlerts")}
            />
          )}
        </View>
        <View style={styles.strip}>
          <View style={styles.texts}>
            <Text numberOfLines={2} style={TrlonTextStyles.medium.normal}>
              {displayToolName(tool)}
            </Text>
            <Text style={styles.number}>
              {tc("landing.serialNumber")} {serialNumber}
            </Text>
          </View>
          {coinLow && (
            <BluetoothFrameError
              color={tavikRedError}
              accessibilityLabel={tc("help.sectionTitles.coinCellBatteryLow")}
            />
          )}
          <TavikPowerIcon isAlone {...{ powerSource, batteryLevel, isEloAwake }} />
          <ConnectionStatusIcon available connected />
        </View>
      </TouchableOpacity>
      <TavikICOptions
        size={TrlonIconSize.xxxlarge}
        color={darkGray}
        accessibilityLabel={tc("spoken.options")}
        onPress={() => dispatch(commonActions.clickDeviceMenu(id))}
        style={styles.options}
      />
      {isMenuOpen && <OptionsMenu id={id} />}
    </View>
  );
}

/** The second tap of a double tap on the menu lands on the card below, and must not open the tool's page. */
function useJustClosed(isOpen: boolean): boolean {
  const [wasOpen, setWasOpen] = useState(isOpen);
  useEffect(() => {
    const settled = setTimeout(() => setWasOpen(isOpen), isOpen ? 0 : 300);
    return () => clearTimeout(settled);
  }, [isOpen]);
  return wasOpen && !isOpen;
}

function OptionsMenu({ id }: { id: string }) {
  const dispatch = useModuleDispatch();
  const askToRemove = useAskToRemove();
  const shut = () => dispatch(commonActions.clickDeviceMenu(id));
  const disconnect = () => {
    const message = tc("modal.disconnectMessage");
    const banner = { message, type: "error", timeout: 3000 } as const;
    dispatch(deviceActions.disconnectDevice({ id })("MANUAL", banner));
    shut();
  };
  return (
    <TavikMenu style={styles.menu} onShut={shut}>
      <TavikMenuItem
        leftIcon={<TavikICLinkBroken size={TrlonIconSize.large} color={black} />}
        text={tc("landing.menu.disconnect")}
        onPress={disconnect}
        style={styles.item}
      />
      <TavikMenuItem
        leftIcon={<TavikICDelete size={TrlonIconSize.large} color={_red} />}
        text={tc("landing.menu.remove")}
        textColor={_red}
        onPress={() => askToRemove(id)}
        style={styles.item}
      />
    </TavikMenu>
  );
}

const styles = StyleSheet.create({
  card: {
    marginVertical: margin.xxxsmall,
    marginHorizontal: margin.small,
    borderRadius: 12,
    backgroundColor: white,
    overflow: "hidden",
  },
  picture: { width: "100%", height: scaleSizeW(180) },
  marks: {
    position: "absolute",
    top: margin.xxxsmall,
    left: margin.xxsmall,
    flexDirection: "row",
    padding: margin.custom(3),
    borderRadius: TrlonIconSize.xlarge,
    backgroundColor: onPhoto,
  },
  strip: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: scaleSizeW(80),
    padding: padding.small,
    gap: padding.xxxsmall,
  },
  texts: { flex: 1 },
  number: { ...TrlonTextStyles.regular.xsmall, color: darkGray },
  options: {
    position: "absolute",
    top: 0,
    right: 0,
    borderBottomLeftRadius: 12,
    backgroundColor: onPhoto,
  },
  menu: { top: TrlonIconSize.xxxlarge - margin.xxsmall },
  item: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: lightGray50 },
});
