import { useState } from "react";
import { ScrollView, View } from "react-native";

import { OverlayHost } from "../../../common/overlays/layers";
import { body } from "../looks";
import { TavikButton } from "../tavikButton";
import { Basics } from "./basics";
import type { Say } from "./group";
import { Messages } from "./messages";
import { Rows } from "./rows";
import { Values } from "./values";

const inEnglish: Say = (text) => text;
const halfAsLongAgain: Say = (text) => `${text} ${text.slice(0, Math.ceil(text.length / 2))}`;

/** Every widget of the module in its states, for looking at them while working on them. */
export function ToolGallery() {
  const [isLong, setLong] = useState(false);
  const say = isLong ? halfAsLongAgain : inEnglish;
  return (
    <View style={body}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <TavikButton
          text={isLong ? "Texts as in English" : "Texts half as long again"}
          type="tertiary"
          onPress={() => setLong(!isLong)}
        />
        <Rows say={say} />
        <Values say={say} />
        <Messages say={say} />
        <Basics say={say} />
      </ScrollView>
      <OverlayHost />
    </View>
  );
}
