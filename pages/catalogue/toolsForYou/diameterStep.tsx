import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { TextInput } from "#/common/widgets/textInput";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { KeyboardScroll } from "#/platform/keyboard";
import { scaleSizeH } from "#/platform/screen";

import { diameterIn, typeDiameter } from "./diameter";

interface DiameterStepProps {
  title: string;
  /** Address of the application's picture. */
  picture: string;
  answer?: number;
  onAnswer: (diameter: number) => void;
}

/** How wide or deep the tool has to work. */
export function DiameterStep({ title, picture, answer, onAnswer }: DiameterStepProps) {
  const [text, setText] = useState(() => (answer === undefined ? "" : String(answer)));
  const diameter = diameterIn(text);
  return (
    <>
      <KeyboardScroll contentContainerStyle={styles.content}>
        <Text role="heading" style={looks.heading}>
          {title}
        </Text>
        {picture !== "" && <Image source={{ uri: picture }} style={styles.picture} />}
        <View style={styles.box}>
          <TextInput
            accessibilityLabel={title}
            keyboardType="numeric"
            placeholder={I18n.t("toolsForYou.pleaseEnter")}
            placeholderTextColor={colors.faintText}
            style={[styles.field, text === "" && looks.body]}
            value={text}
            onChangeText={(typed) => setText(typeDiameter(typed, text))}
          />
          <Text style={styles.unit}>{I18n.t("toolsForYou.mm")}</Text>
        </View>
      </KeyboardScroll>
      <View style={globalStyleSheet.foot}>
        <TouchableButton
          text={I18n.t("toolsForYou.next")}
          disabled={diameter === undefined}
          onPress={() => {
            if (diameter !== undefined) onAnswer(diameter);
          }}
        />
        <View style={styles.tip}>
          <Text aria-hidden style={styles.mark}>
            {glyphs.infoCircle}
          </Text>
          <Text style={styles.tipText}>{I18n.t("toolsForYou.diameter.tipsText")}</Text>
        </View>
      </View>
    </>
  );
}

// On a low phone it leaves room for the field.
const pictureSize = Math.min(200, scaleSizeH(200));

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 20, padding: 16 },
  picture: { width: pictureSize, height: pictureSize, borderRadius: pictureSize / 2 },
  box: {
    width: 240,
    height: 52,
    flexDirection: "row",
    alignItems: "center",
    borderWidth: 1,
    borderColor: colors.frame,
  },
  field: { ...looks.title, flex: 1, minWidth: 0, height: "100%", textAlign: "center" },
  unit: {
    ...looks.body,
    paddingHorizontal: 16,
    borderLeftWidth: 1,
    borderLeftColor: colors.frame,
    color: colors.quietText,
  },
  tip: { flexDirection: "row", gap: 8 },
  mark: { ...glyphLook(16), color: colors.primary },
  tipText: { ...looks.hint, flex: 1, color: colors.quietText },
});
