import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { ConnectivityColors } from "../../vocabulary/palette";
import { PowerSource } from "../../vocabulary/tools";
import { ConnectionStatusIcon } from "../bluetoothSigns";
import { DualButtonToggle } from "../dualButtonToggle";
import { margin, TrlonIconSize } from "../looks";
import { TavikBatteryIcon } from "../tavikBatteryIcon";
import { TavikBatteryText } from "../tavikBatteryText";
import { type DigitalNumber, TavikDigitalNumberIcon } from "../tavikDigitalNumberIcon";
import { TavikPowerIcon } from "../tavikPowerIcon";
import { TavikProgress } from "../tavikProgress";
import { TavikSlider } from "../tavikSlider";
import { Group, type Say } from "./group";

export const Values = ({ say }: { say: Say }) => (
  <>
    <Sliders say={say} />
    <Toggles say={say} />
    <Bars />
    <Digits />
    <Power />
    <Connections />
  </>
);

function Sliders({ say }: { say: Say }) {
  const [level, setLevel] = useState(2);
  const scale = { value: level, minimumValue: 0, maximumValue: 4, step: 1 };
  const ends = { minimumText: say("Lower"), maximumText: say("Higher") };
  return (
    <Group name={`Sliders: ${level}`}>
      <View style={[styles.padded, styles.white]}>
        <TavikSlider {...scale} {...ends} onValueChange={setLevel} />
        <TavikSlider {...scale} {...ends} onValueChange={setLevel} disabled />
        <TavikSlider
          {...scale}
          value={0}
          maximumValue={1}
          minimumText={say("Goes back")}
          maximumText={say("On")}
          onValueChange={() => setLevel(level === 2 ? 3 : 2)}
        />
      </View>
    </Group>
  );
}

function Toggles({ say }: { say: Say }) {
  const [joint, setJoint] = useState<"hard" | "soft">();
  const toggle = {
    accessibilityLabel: say("Joint type"),
    buttons: [
      { value: "hard", title: say("Hard") },
      { value: "soft", title: say("Soft") },
    ],
    value: joint,
    onValueChange: setJoint,
  } as const;
  return (
    <Group name="One of two">
      <View style={[styles.padded, styles.white]}>
        <DualButtonToggle {...toggle} />
        <DualButtonToggle {...toggle} disabled />
      </View>
    </Group>
  );
}

function Bars() {
  const { tavikBlue80, tavikBlue50, tavikRed75, tavikRed50 } = ConnectivityColors;
  const blue = { lightBackgroundColor: tavikBlue80, darkBackgroundColor: tavikBlue50 };
  const red = { lightBackgroundColor: tavikRed75, darkBackgroundColor: tavikRed50 };
  return (
    <Group name="Reminders and counters">
      <View style={styles.padded}>
        {[0, 30, 64, 97, 140].map((percent) => (
          <TavikProgress
            key={percent}
            darkPercentage={percent}
            backgroundColor={percent > 90 ? red : blue}
            isMarksShow={percent < 90}
          />
        ))}
      </View>
    </Group>
  );
}

function Digits() {
  const numbers: readonly DigitalNumber[] = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, "H", "OFF"];
  return (
    <Group name="Digits">
      <View style={styles.wrap}>
        {numbers.map((number) => (
          <TavikDigitalNumberIcon key={number} number={number} />
        ))}
        <TavikDigitalNumberIcon
          number={5}
          size={TrlonIconSize.xlarge}
          color={ConnectivityColors.tavikYellow85}
        />
      </View>
    </Group>
  );
}

function Power() {
  const [battery, mains] = [PowerSource.BatteryPowered, PowerSource.MainsPowered];
  return (
    <Group name="Power">
      <View style={styles.wrap}>
        {[100, 80, 60, 40, 20, 1, undefined].map((level) => (
          <View key={level ?? "unknown"}>
            <TavikBatteryIcon batteryLevel={level} size={TrlonIconSize.xxlarge} />
            <TavikBatteryText batteryLevel={level} size={TrlonIconSize.small} />
          </View>
        ))}
      </View>
      <View style={styles.wrap}>
        <TavikPowerIcon powerSource={battery} batteryLevel={70} />
        <TavikPowerIcon powerSource={battery} batteryLevel={70} greyOut available={false} />
        <TavikPowerIcon powerSource={mains} isEloAwake />
        <TavikPowerIcon powerSource={mains} />
        <TavikPowerIcon powerSource={mains} isEloAwake available={false} />
      </View>
    </Group>
  );
}

function Connections() {
  const size = TrlonIconSize.xlarge;
  return (
    <Group name="Connected, connecting, in range, held by another phone, not available">
      <View style={styles.wrap}>
        <ConnectionStatusIcon size={size} available connected />
        <ConnectionStatusIcon size={size} available connecting />
        <ConnectionStatusIcon size={size} available />
        <ConnectionStatusIcon size={size} available connectedByOther />
        <ConnectionStatusIcon size={size} available={false} />
      </View>
    </Group>
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: ConnectivityColors.white },
  padded: { paddingHorizontal: margin.normal, gap: margin.xxsmall },
  wrap: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: margin.xxsmall,
    paddingHorizontal: margin.normal,
  },
});
