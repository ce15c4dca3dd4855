import { useEffect } from "react";
import { ActivityIndicator, Image, StyleSheet, View } from "react-native";

import bluetoothActivation from "#/assets/images/bluetoothActivation.png";
import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { isBluetoothOff } from "#/connectivity-module/state/common/selectors";
import { useModuleDispatch, useModuleSelector } from "#/connectivity-module/state/hooks";
import { pageActions } from "#/connectivity-module/state/pages";
import { scanning } from "#/connectivity-module/state/scan";
import { HeaderDivider } from "#/connectivity-module/ui/headerDivider";
import { TavikICBluetooth, TavikICQuestionFrame } from "#/connectivity-module/ui/icons";
import {
  body,
  margin,
  padding,
  TrlonIconSize,
  TrlonTextStyles,
} from "#/connectivity-module/ui/looks";
import { TavikButton } from "#/connectivity-module/ui/tavikButton";
import { TavikTitle } from "#/connectivity-module/ui/tavikTitle";
import { useModuleNavigation } from "#/connectivity-module/ui/useModuleNavigation";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { links } from "#/platform/links";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

import { Guidance } from "./guidance";
import { NewTools } from "./newTools";

/** Where members add a Bluetooth tool. The new tool's page then replaces this one. */
export default function AddToolsPage() {
  const dispatch = useModuleDispatch();
  useEffect(() => {
    dispatch(pageActions.mountAddToolsPage());
    return () => void dispatch(pageActions.unmountAddToolsPage());
  }, [dispatch]);

  const isOff = useModuleSelector(isBluetoothOff);
  const navigation = useModuleNavigation();
  return (
    <View style={body}>
      <TavikTitle title={tc("addTools.title")}>
        <ScanSign />
        <TavikICQuestionFrame
          size={TrlonIconSize.xlarge}
          accessibilityLabel={tc("help.title")}
          onPress={() => navigation.navigate("helpCenterPage")}
        />
      </TavikTitle>
      <HeaderDivider />
      {isOff ? <BluetoothOff /> : <NewTools />}
      <Guidance onRefuse={() => navigation.goBack()} />
    </View>
  );
}

function ScanSign() {
  const isScanning = useModuleSelector(scanning);
  return isScanning ? <ActivityIndicator color={ConnectivityColors.lightBlue} /> : null;
}

const BluetoothOff = () => (
  <View style={styles.column}>
    <Image source={bluetoothActivation} resizeMode="contain" style={styles.picture} />
    <Text style={styles.text}>{tc("addTools.isBLEOff")}</Text>
    <TavikButton
      text={tc("addTools.turnOnBLE")}
      icon={<TavikICBluetooth size={TrlonIconSize.large} color={ConnectivityColors.white} />}
      onPress={() => void links.openSystemSettings("bluetooth")}
    />
  </View>
);

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: "center",
    marginTop: scaleSizeH(100),
    paddingHorizontal: padding.normal,
    gap: margin.xlarge,
  },
  picture: { width: "100%", height: scaleSizeW(150) },
  text: { ...TrlonTextStyles.regular.normal, textAlign: "center" },
});
