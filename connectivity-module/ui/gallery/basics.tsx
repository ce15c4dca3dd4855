import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";

import { ConnectivityColors } from "../../vocabulary/palette";
import * as drawnIcons from "../drawnIcons";
import { HeaderDivider } from "../headerDivider";
import * as icons from "../icons";
import {
  largeHeadlineBlack,
  largeHeadlineWhite,
  margin,
  TrlonIconSize,
  TrlonIconStyles,
  TrlonTextStyles,
} from "../looks";
import { PrimaryButton, SecondaryButton, TertiaryButton } from "../modalButtons";
import { ReadToEndModal } from "../readToEndModal";
import { TavikButton } from "../tavikButton";
import { type ModalButton, modalSubtitle, modalTitle, TavikModal } from "../tavikModal";
import { TavikTitle } from "../tavikTitle";
import { ButtonTypes, TouchableButton } from "../touchableButton";
import { Group, type Say, tell } from "./group";

export const Basics = ({ say }: { say: Say }) => (
  <>
    <Titles say={say} />
    <Buttons say={say} />
    <Dialogs say={say} />
    <Icons />
    <Looks say={say} />
  </>
);

function Titles({ say }: { say: Say }) {
  return (
    <Group name="Title bars">
      <TavikTitle title={say("Add Tools")} onPressBack={tell("Back")} />
      <HeaderDivider />
      <TavikTitle title={say("Connected tools")} hideBack>
        <icons.TavikICAddFrame size={TrlonIconSize.xlarge} onPress={tell("Add")} />
      </TavikTitle>
      <TavikTitle title={say("Cordless angle grinder of the workshop")} onPressBack={tell("Back")}>
        <icons.TavikICRefresh onPress={tell("Refresh")} />
        <icons.TavikICOptions onPress={tell("Options")} />
      </TavikTitle>
    </Group>
  );
}

function Buttons({ say }: { say: Say }) {
  const [ok, cancel] = [say("Connect"), say("Cancel")];
  return (
    <Group name="Buttons">
      <TavikButton text={ok} onPress={tell("Connect")} />
      <TavikButton text={ok} disabled />
      <TavikButton
        text={say("Read the tool")}
        icon={<icons.TavikICRefresh color={ConnectivityColors.white} />}
      />
      <TavikButton type="tertiary" text={cancel} onPress={tell("Cancel")} />
      <TavikButton type="tertiary" text={cancel} disabled />
      <View style={styles.wrap}>
        {[PrimaryButton, SecondaryButton, TertiaryButton].flatMap((Button, at) => [
          <Button key={at} text={ok} onPress={tell("Pressed")} />,
          <Button key={`${at} off`} text={say("Off")} disabled />,
        ])}
      </View>
      {Object.values(ButtonTypes).map((type) => (
        <TouchableButton key={type} type={type} text={say(type)} />
      ))}
    </Group>
  );
}

const story = "The tool stays connected while its electronics are awake. ";

function Dialogs({ say }: { say: Say }) {
  const [shown, setShown] = useState<string>();
  const close = () => setShown(undefined);
  const buttons: readonly ModalButton[] = [
    { text: say("Authorise"), onPress: close },
    { type: "secondary", text: say("Not now"), onPress: close },
    { type: "tertiary", text: say("Do not show again"), onPress: close },
  ];
  const dialogs: Record<string, { text: string; buttons?: readonly ModalButton[] }> = {
    "One button": { text: story, buttons: buttons.slice(0, 1) },
    "Three buttons": { text: story, buttons },
    "Long story": { text: story.repeat(30), buttons: buttons.slice(1) },
    "No button": { text: "It goes by itself." },
  };
  const dialog = shown === undefined ? undefined : dialogs[shown];
  return (
    <Group name="Dialogs">
      <View style={styles.wrap}>
        {Object.entries(dialogs).map(([name, { buttons: some }]) => (
          <TavikButton
            key={name}
            text={name}
            onPress={() => {
              setShown(name);
              if (!some) setTimeout(close, 2000);
            }}
          />
        ))}
      </View>
      <TermsToRead say={say} />
      {dialog && (
        <TavikModal buttons={dialog.buttons}>
          <Text style={modalTitle}>{say(shown ?? "")}</Text>
          <Text style={modalSubtitle}>{say(dialog.text)}</Text>
        </TavikModal>
      )}
    </Group>
  );
}

function TermsToRead({ say }: { say: Say }) {
  const [isShown, setShown] = useState(false);
  const close = () => setShown(false);
  return (
    <>
      <TavikButton text="To be read to the end" onPress={() => setShown(true)} />
      {isShown && (
        <ReadToEndModal
          title={say("Terms")}
          text={say(story.repeat(20))}
          confirm={{ text: say("Agree"), onPress: close }}
          refuse={{ type: "secondary", text: say("Disagree"), onPress: close }}
        />
      )}
    </>
  );
}

function Icons() {
  const { TavikIcon: _any, ...glyphs } = icons;
  const { TavikICTriangle, TavikICNFC, TavikICSwipe, ...drawings } = drawnIcons;
  const { TavikImageIcon: _drawn, ...pictures } = drawings;
  const size = TrlonIconSize.xlarge;
  const color = ConnectivityColors.tavikBlue50;
  return (
    <Group name="Icons">
      <View style={styles.wrap}>
        {Object.entries({ ...glyphs, TavikICTriangle, TavikICNFC, TavikICSwipe }).map(
          ([name, Icon]) => (
            <Named key={name} name={name}>
              <Icon size={size} color={color} />
            </Named>
          ),
        )}
        {Object.entries(pictures).map(([name, Icon]) => (
          <Named key={name} name={name}>
            <Icon width={size} height={size} color={color} />
          </Named>
        ))}
      </View>
    </Group>
  );
}

const Named = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.named}>
    {children}
    <Text style={styles.caption}>{name.replace("TavikIC", "")}</Text>
  </View>
);

function Looks({ say }: { say: Say }) {
  return (
    <Group name="Looks">
      {Object.entries(TrlonTextStyles).flatMap(([face, sizes]) =>
        Object.entries(sizes).map(([size, look]) => (
          <Text key={`${face} ${size}`} style={look}>
            {say(`${face} ${size}`)}
          </Text>
        )),
      )}
      <Text style={largeHeadlineBlack}>{say("largeHeadline")}</Text>
      <Text style={[largeHeadlineWhite, styles.onBlue]}>{say("largeHeadline")}</Text>
      <View style={styles.wrap}>
        {Object.entries(TrlonIconStyles).map(([size, look]) => (
          <Text key={size} style={look}>
            {"\ue0b0"}
          </Text>
        ))}
      </View>
      <View style={styles.wrap}>
        {Object.entries(ConnectivityColors).map(([name, backgroundColor]) => (
          <Named key={name} name={name}>
            <View style={[styles.swatch, { backgroundColor }]} />
          </Named>
        ))}
      </View>
    </Group>
  );
}

const styles = StyleSheet.create({
  wrap: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: margin.xxsmall,
    paddingHorizontal: margin.small,
  },
  named: { width: 76, alignItems: "center" },
  caption: { ...TrlonTextStyles.regular.xxsmall, width: "100%", textAlign: "center" },
  onBlue: { backgroundColor: ConnectivityColors.darkBlue },
  swatch: { width: "100%", height: 24 },
});
