import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { colorCodes } from "#/common/looks/palettes";
import { glyphLook, looks } from "#/common/looks/text";
import type { AppLanguage } from "#/common/text/languages";
import { LiveRegion } from "#/common/widgets/liveRegion";
import { Text } from "#/common/widgets/text";
import { rootNavigation } from "#/foundation/navigation/rootNavigation";
import { appSettings } from "#/foundation/settings/appSettings";
import { I18n } from "#/foundation/text/I18n";
import { cookies } from "#/platform/cookies";

import { LinkedSentence } from "../linkedSentence";

/** Whether the member agrees to the identity service's terms, without which no login here begins. */
export function useConsent() {
  const [isGiven, setIsGiven] = useState(false);
  const [timesAsked, setTimesAsked] = useState(0);
  return {
    isGiven,
    timesAsked,
    toggle: () => {
      setIsGiven(!isGiven);
      setTimesAsked(0);
    },
    /** Runs the login, or points to the box that is still to be ticked. */
    guard: (logIn: () => void) => (isGiven ? logIn() : setTimesAsked(timesAsked + 1)),
  };
}

interface ConsentLineProps {
  consent: ReturnType<typeof useConsent>;
  /** How the sentence begins. */
  text: string;
  from?: "login";
}

export function ConsentLine({ consent, text, from }: ConsentLineProps) {
  const open = (type: "tc" | "pp") => void openTerms(type, from);
  const { isGiven, timesAsked } = consent;
  const hint = timesAsked > 0 ? I18n.t("wxLoginComponents.agree") : undefined;
  return (
    <View style={styles.line}>
      <LiveRegion text={hint} times={timesAsked} style={styles.hintPlace}>
        {hint !== undefined && (
          <View style={styles.hint}>
            <Text style={styles.hintText}>{hint}</Text>
            <View style={styles.pointer} />
          </View>
        )}
      </LiveRegion>
      <Pressable
        role="checkbox"
        aria-checked={isGiven}
        accessibilityLabel={text}
        hitSlop={25}
        style={styles.touch}
        onPress={consent.toggle}
      >
        <View style={styles.box}>{isGiven && <Text style={styles.tick}>{glyphs.tick}</Text>}</View>
      </Pressable>
      <Text style={styles.statement}>
        <LinkedSentence
          texts={[
            text,
            [I18n.t("wxLoginComponents.text2"), () => open("tc")],
            I18n.t("wxLoginComponents.text3"),
            [I18n.t("wxLoginComponents.text4"), () => open("pp")],
          ]}
          linkStyle={styles.link}
        />
      </Text>
    </View>
  );
}

const cultures: Readonly<Record<string, string>> = {
  zh: "zh-CN",
  zh_hant: "zh-TW",
  te: "te",
} satisfies Partial<Record<AppLanguage, string>>;

/** The pages take their language from a cookie. */
async function openTerms(type: "tc" | "pp", from?: "login"): Promise<void> {
  const host = appSettings.currentEnv.ciamHostForTcPp;
  const culture = cultures[I18n.locale] ?? "en";
  await cookies
    .set(host, {
      name: ".AspNetCore.Culture",
      value: `c=${culture}|uic=${culture}`,
      domain: host.replace(/^\w+:\/\/|[:/].*$/g, ""),
    })
    .catch(() => {
      console.warn("The terms will show in their own language.");
    });
  rootNavigation.navigate("tc", { type, ...(from && { from }) });
}

const styles = StyleSheet.create({
  // Leaves the hint room below the buttons.
  line: { flexDirection: "row", alignItems: "flex-start", marginTop: 24 },
  // As easy to hit as a button, without moving the statement beside it.
  touch: { padding: 14, margin: -14, marginRight: -6 },
  box: {
    width: 15,
    height: 15,
    marginTop: 1,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.onDark,
  },
  tick: { ...glyphLook(11, "iconfont"), color: colors.onDark },
  statement: { ...looks.hint, flex: 1, color: colors.onDark },
  link: { color: colorCodes.TAVIK_BLUE_75, textDecorationLine: "underline" },
  hintPlace: { position: "absolute", left: -8, bottom: "100%", marginBottom: 8 },
  hint: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    backgroundColor: colors.ground,
    borderRadius: 4,
  },
  hintText: { ...looks.label, color: colors.primary },
  pointer: {
    position: "absolute",
    left: 10,
    bottom: -5,
    width: 10,
    height: 10,
    backgroundColor: colors.ground,
    transform: [{ rotate: "45deg" }],
  },
});
