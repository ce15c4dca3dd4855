import { useState } from "react";
import { ScrollView } from "react-native";

import { OverlayHost } from "#/common/overlays/layers";

import { Basics } from "../ui/gallery/basics";
import type { Say } from "../ui/gallery/group";
import { Messages } from "../ui/gallery/messages";
import { Rows } from "../ui/gallery/rows";
import { Values } from "../ui/gallery/values";
import { body } from "../ui/looks";
import { TavikButton } from "../ui/tavikButton";
import { UsageGallery } from "./data/usage/usageGallery";

const inEnglish: Say = (text) => text;
const halfAsLongAgain: Say = (text) => `${text} ${text.slice(0, Math.ceil(text.length / 2))}`;

/** Every widget of the module in its states, for looking at them while working on them. */
export function ToolGallery() {
  const [isLong, setLong] = useState(false);
  const say = isLong ? halfAsLongAgain : inEnglish;
  return (
    <OverlayHost>
      <ScrollView style={body} keyboardShouldPersistTaps="handled">
        <TavikButton
          text={isLong ? "Texts as in English" : "Texts half as long again"}
          type="tertiary"
          onPress={() => setLong(!isLong)}
        />
        <Rows say={say} />
        <Values say={say} />
        <Messages say={say} />
        <Basics say={say} />
        <UsageGallery />
      </ScrollView>
    </OverlayHost>
  );
}
