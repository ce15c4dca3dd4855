import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import {
  Bluetooth,
  BluetoothNAN,
  Connected,
  ConnectedByOther,
} from "#/connectivity-module/ui/bluetoothSigns";
import { lineHeight, margin, TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";

/** What the signs beside the tools mean. */
export const ConnectionSigns = () => (
  <View style={styles.signs}>
    <Text style={TrlonTextStyles.regular.normal}>
      {tc("help.contents.toolBLEConnectivityStatus.head")}
    </Text>
    <Sign icon={<Connected />} text={tc("help.contents.toolBLEConnectivityStatus.connected")} />
    <Sign
      icon={<Bluetooth />}
      text={[
        tc("help.contents.toolBLEConnectivityStatus.connect.content"),
        tc("help.contents.toolBLEConnectivityStatus.connect.sleep"),
        tc("help.contents.toolBLEConnectivityStatus.connect.withoutBattery"),
      ].join("\n")}
    />
    <Sign
      icon={<ConnectedByOther />}
      text={tc("help.contents.toolBLEConnectivityStatus.connectedByOther")}
    />
    <Sign
      icon={<BluetoothNAN />}
      text={tc("help.contents.toolBLEConnectivityStatus.notAvailable")}
    />
  </View>
);

const Sign = ({ icon, text }: { icon: ReactNode; text: string }) => (
  <View style={styles.sign}>
    {icon}
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  signs: { gap: margin.xxsmall },
  sign: { flexDirection: "row", gap: margin.xxsmall },
  text: {
    ...TrlonTextStyles.regular.xsmall,
    flex: 1,
    // Centres the first line on the icon beside it.
    marginTop: (TrlonIconSize.normal - lineHeight.xsmall) / 2,
  },
});
