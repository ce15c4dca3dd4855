import type { ReactNode } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { fingerHeight } from "#/common/looks/touch";
import { Text } from "#/common/widgets/text";

import { I18n } from "../text/I18n";
import { ButtonType, TouchableButton } from "./touchableButton";

interface OutcomeProps {
  /** A tick by default. */
  picture?: ReactNode;
  headline: string;
  text?: string;
  /** The next steps; the first is the most common one. */
  next?: readonly { text: string; onPress: () => void }[];
  onGoHome?: () => void;
}

/** The content of a final page below its title bar: thanks, or what went wrong. */
export const Outcome = ({
  picture = <Tick />,
  headline,
  text,
  next = [],
  onGoHome,
}: OutcomeProps) => (
  <ScrollView contentContainerStyle={styles.page}>
    {picture}
    <Text role="heading" style={styles.headline}>
      {headline}
    </Text>
    {text !== undefined && <Text style={styles.text}>{text}</Text>}
    <View style={styles.ways}>
      {next.map((way, at) => (
        <TouchableButton
          key={way.text}
          type={at === 0 ? ButtonType.PRIMARY : ButtonType.TRANSPARENT_WITH_BORDER}
          {...way}
        />
      ))}
      {onGoHome && (
        <Pressable role="link" style={styles.home} onPress={onGoHome}>
          <Text style={styles.homeText}>{I18n.t("productReview.back_to_home")}</Text>
        </Pressable>
      )}
    </View>
  </ScrollView>
);

const Tick = () => (
  <View style={styles.badge}>
    <Text aria-hidden style={styles.tick}>
      {glyphs.check}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: "center", padding: 24, paddingTop: 40, gap: 16 },
  badge: {
    width: 86,
    height: 86,
    borderRadius: 43,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.accent,
  },
  tick: { ...glyphLook(44), color: colors.onDark },
  headline: { ...looks.headline, textAlign: "center" },
  text: { ...looks.body, color: colors.quietText, textAlign: "center" },
  ways: { alignSelf: "stretch", marginTop: 16, gap: 16 },
  home: { alignSelf: "center", minHeight: fingerHeight, justifyContent: "center" },
  homeText: { ...looks.body, ...looks.link, textAlign: "center" },
});
