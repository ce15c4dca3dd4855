import { Pressable, StyleSheet, View } from "react-native";

import { touchHeight } from "#/common/looks/touch";
import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { TavikICNFC } from "#/connectivity-module/ui/drawnIcons";
import { TavikICBluetooth } from "#/connectivity-module/ui/icons";
import { padding, TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

import type { LandingTab } from "./gates";

const tabs = [
  { name: "ble", Icon: TavikICBluetooth, size: TrlonIconSize.xlarge },
  { name: "nfc", Icon: TavikICNFC, size: TrlonIconSize.normal },
] as const;

const { black, tavikBlue50, white } = ConnectivityColors;

interface LandingTabsProps {
  chosen: LandingTab;
  onChoose: (tab: LandingTab) => void;
}

export const LandingTabs = ({ chosen, onChoose }: LandingTabsProps) => (
  <View role="tablist" style={styles.bar}>
    {tabs.map(({ name, Icon, size }) => {
      const isChosen = name === chosen;
      const color = isChosen ? tavikBlue50 : black;
      return (
        <Pressable
          key={name}
          role="tab"
          aria-selected={isChosen}
          onPress={() => onChoose(name)}
          style={[styles.tab, isChosen && styles.chosen]}
        >
          <Icon size={size} color={color} />
          <Text style={[styles.title, { color }]}>{tc(`landing.connectionMode.${name}`)}</Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: "row", backgroundColor: white },
  tab: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    minHeight: touchHeight(48),
    paddingHorizontal: padding.xxxsmall,
    gap: padding.xxxsmall,
    borderBottomWidth: 2,
    borderBottomColor: "transparent",
  },
  chosen: { borderBottomColor: tavikBlue50 },
  title: { ...TrlonTextStyles.medium.small, flexShrink: 1 },
});
