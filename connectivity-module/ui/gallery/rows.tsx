import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { SwipeRow } from "#/platform/swipeRow";

import { tc } from "../../host/texts";
import { ConnectivityColors } from "../../vocabulary/palette";
import { PowerSource } from "../../vocabulary/tools";
import { AccordionList } from "../accordionList";
import { DeviceCell } from "../deviceCell";
import {
  TavikICAddFrame,
  TavikICBluetooth,
  TavikICDelete,
  TavikICForwardRight,
  TavikICLink,
  TavikICOptions,
  TavikICListView,
  TavikICSignalFull,
} from "../icons";
import { margin, padding, TrlonIconSize, TrlonTextStyles } from "../looks";
import { NavigationCell } from "../navigationCell";
import { FeatureSeparator, ListSeparator } from "../separators";
import { SwipeHintFooter } from "../swipeHintFooter";
import { SwitchCell } from "../switchCell";
import { TableCellDivider } from "../tableCellDivider";
import { TavikButton } from "../tavikButton";
import { TavikCheckbox } from "../tavikCheckbox";
import { TavikMenu, TavikMenuItem } from "../tavikMenu";
import { TavikPowerIcon } from "../tavikPowerIcon";
import { TextIconCard } from "../textIconCard";
import { Group, type Say, tell } from "./group";

export const Rows = ({ say }: { say: Say }) => (
  <>
    <Settings say={say} />
    <Tools say={say} />
    <Sections say={say} />
    <Menu say={say} />
    <Cards say={say} />
  </>
);

const { black, lightGray, _red, tavikBlue90 } = ConnectivityColors;

function Settings({ say }: { say: Say }) {
  const [isOn, setOn] = useState(true);
  const arrow = <TavikICForwardRight size={TrlonIconSize.large} color={black} />;
  const row = { text: say("High Altitude Mode"), value: isOn, onValueChange: setOn };
  return (
    <Group name="Rows of settings">
      <View>
        <SwitchCell {...row} infoTapped={tell("Explained")} />
        <ListSeparator type="table-cell" />
        <SwitchCell
          {...row}
          text={say("Connection")}
          icon={<TavikICBluetooth size={TrlonIconSize.xlarge} color={black} />}
          switchText={isOn ? say("Earlier") : say("Regular")}
          infoTapped={tell("Explained")}
          subText={say("Adjust how long the tool takes to reach full speed in its mode.")}
        />
        <FeatureSeparator type="division-top" />
        <SwitchCell {...row} disabled greyOut infoTapped={tell("Never")} />
        <ListSeparator type="section" />
        <NavigationCell
          text={say("Work light")}
          value={say("30 sec")}
          icon={arrow}
          onPress={tell("Opened")}
        />
        <TableCellDivider space="both-sides" />
        <NavigationCell text={say("Favourite torque levels")} icon={arrow} disabled />
        <TableCellDivider space="right-side" />
        <NavigationCell text={say("Reset to factory settings")} textStyle={styles.red} />
        <TableCellDivider />
      </View>
      <View style={styles.checks}>
        <TavikCheckbox checked={isOn} onPress={setOn} text={say("Do not show this again")} />
        <TavikCheckbox checked={!isOn} onPress={() => setOn(!isOn)} />
      </View>
    </Group>
  );
}

function Tools({ say }: { say: Say }) {
  const [isOpen, setOpen] = useState(false);
  const power = <TavikPowerIcon powerSource={PowerSource.BatteryPowered} batteryLevel={70} />;
  return (
    <Group name="Tools">
      <View>
        <DeviceCell
          tool={{ thumbImage: "gravlo/anx18v15sc" }}
          title={say("Angle grinder")}
          subTitle={`${say("Serial number")} 123456789\n${say("Last seen")} 09/05/2026 08:30`}
          identifierIcon={<TavikICSignalFull />}
          rightIcon={power}
          onPress={tell("Opened")}
          space="left-side"
        />
        <SwipeRow isOpen={isOpen} onTurn={setOpen} action={<TavikButton text={say("Remove")} />}>
          <DeviceCell
            tool={{ thumbImage: "dalmet/rth18v24c" }}
            title={say("The rotary hammer that lies on the upper shelf")}
            rightIcon={<TavikICAddFrame size={TrlonIconSize.xlarge} onPress={tell("Added")} />}
          />
        </SwipeRow>
        <SwipeHintFooter text={say("Swipe a tool to the left to remove it")} />
      </View>
    </Group>
  );
}

function Sections({ say }: { say: Say }) {
  const content = (
    <Text style={TrlonTextStyles.regular.small}>{say("What it means. ").repeat(8)}</Text>
  );
  const sections = [
    {
      title: say("Connected tools"),
      leftIcon: <TavikICListView size={TrlonIconSize.xlarge} />,
      content,
    },
    { title: say("Tools not available"), component: <NavigationCell text={say("A row")} /> },
  ];
  return (
    <Group name="Sections: several at once, and one at a time">
      <View>
        <AccordionList sections={sections} expandMultiple headerSpace="left-side" />
      </View>
      <View>
        <AccordionList sections={sections} activeIndex={[1]} contentSpace="both-sides" />
      </View>
    </Group>
  );
}

function Menu({ say }: { say: Say }) {
  const item = { size: TrlonIconSize.large, color: black };
  const [isOpen, setOpen] = useState(false);
  const turn = () => setOpen(!isOpen);
  return (
    <Group name="Menu">
      <View style={styles.options}>
        <TavikICOptions
          size={TrlonIconSize.xxxlarge}
          accessibilityLabel={tc("spoken.options")}
          onPress={turn}
        />
      </View>
      {isOpen && (
        <TavikMenu onShut={turn}>
          <TavikMenuItem
            leftIcon={<TavikICLink {...item} />}
            text={say("Connect")}
            onPress={tell("Connect")}
          />
          <TavikMenuItem
            leftIcon={<TavikICLink {...item} color={lightGray} />}
            text={say("Disconnect")}
            disabled
            onPress={tell("Never")}
          />
          <TavikMenuItem
            leftIcon={<TavikICDelete {...item} color={_red} />}
            text={say("Remove")}
            textColor={_red}
            onPress={tell("Remove")}
          />
        </TavikMenu>
      )}
    </Group>
  );
}

function Cards({ say }: { say: Say }) {
  const icon = <TavikICBluetooth size={TrlonIconSize.xxlarge} color={black} />;
  return (
    <Group name="Cards">
      <View style={styles.cards}>
        {[0, 1, 99, 100].map((badge) => (
          <TextIconCard
            key={badge}
            title={say("Usage Data")}
            icon={icon}
            badge={badge}
            style={styles.tile}
            badgeStyle={styles.badge}
            onPress={tell("Opened")}
          />
        ))}
      </View>
    </Group>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: "row" },
  tile: { backgroundColor: tavikBlue90 },
  badge: { backgroundColor: _red },
  red: { color: _red },
  checks: { gap: margin.normal, paddingHorizontal: padding.normal },
  options: { alignItems: "flex-end" },
});
