import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { Pulsing } from "#/platform/pulsing";

import { tc } from "../host/texts";
import { ConnectivityColors } from "../vocabulary/palette";
import { LineDrawing } from "./lineDrawing";
import { TrlonIconSize } from "./looks";

// Icons for the connection between a tool and this phone. They differ in shape as well, for members who can't tell the
// colours apart.

const { darkGray, tavikBlue50, tavikBlueGrey, tavikYellow40, white } = ConnectivityColors;

const rune = "M7 7.5L17 16.5L12 21V3L17 7.5L7 16.5";
const runeAndPhone = "M2.5 8L9.5 15.5L6 19V5L9.5 8.5L2.5 16M14 4.5H21V19.5H14ZM17 16.8H18";

interface SignProps {
  size?: number;
}

const drawn = (lines: string, color: string) =>
  memo(({ size = TrlonIconSize.normal }: SignProps) => (
    <LineDrawing lines={lines} width={size} height={size} color={color} />
  ));

/** It is near, and could be connected. */
export const Bluetooth = drawn(rune, darkGray);
export const ConnectedByOther = drawn(runeAndPhone, tavikYellow40);
export const BluetoothNAN = drawn(`${rune}M3.5 4L20.5 20`, tavikBlueGrey);

export const Connected = memo(({ size = TrlonIconSize.normal }: SignProps) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
    <LineDrawing lines={rune} width={0.75 * size} height={0.75 * size} color={white} />
  </View>
));

interface ConnectionStatusIconProps extends SignProps {
  /** The tool is in range. */
  available: boolean;
  connected?: boolean;
  /** Another phone holds it. */
  connectedByOther?: boolean;
  connecting?: boolean;
}

export const ConnectionStatusIcon = memo(function ConnectionStatusIcon({
  size,
  ...state
}: ConnectionStatusIconProps) {
  const { label, Sign, isPulsing } = signOf(state);
  const sign = <Sign size={size} />;
  return (
    <View role="img" aria-label={label}>
      {isPulsing ? <Pulsing>{sign}</Pulsing> : sign}
    </View>
  );
});

function signOf({
  available,
  connected,
  connectedByOther,
  connecting,
}: Omit<ConnectionStatusIconProps, "size">) {
  if (connected) return { label: tc("spoken.connected"), Sign: Connected };
  if (connecting)
    return { label: tc("modal.loading.connecting"), Sign: Bluetooth, isPulsing: true };
  if (!available) return { label: tc("spoken.notAvailable"), Sign: BluetoothNAN };
  if (connectedByOther) return { label: tc("spoken.connectedByOther"), Sign: ConnectedByOther };
  return { label: tc("spoken.inRange"), Sign: Bluetooth };
}

const styles = StyleSheet.create({
  disc: { alignItems: "center", justifyContent: "center", backgroundColor: tavikBlue50 },
});
