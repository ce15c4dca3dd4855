import type { ReactNode } from "react";
import { Animated, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { colorCodes } from "#/common/looks/palettes";
import { looks } from "#/common/looks/text";
import { ScreenLayer, useLayerProgress } from "#/common/overlays/layers";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { scaleSizeH } from "#/platform/screen";

interface CountryQuestionProps {
  /** Where the visitor seems to be; empty if unknown. */
  visitedCountry: string;
  /** The proposed or chosen country. */
  country?: string;
  onChange: () => void;
  onConfirm: () => void;
  /** To be understood, the question offers the languages of the page that it covers. */
  languages: ReactNode;
}

/** Asks for the visitor's country. It stays until it is answered. */
export function CountryQuestion(question: CountryQuestionProps) {
  return (
    <ScreenLayer>
      <Question {...question} />
    </ScreenLayer>
  );
}

function Question(props: CountryQuestionProps) {
  const { visitedCountry, country, onChange, onConfirm, languages } = props;
  const progress = useLayerProgress();
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [320, 0] });
  return (
    <View style={styles.window}>
      <Animated.View style={[styles.sheet, { transform: [{ translateY }] }]}>
        {visitedCountry !== "" && (
          <View style={styles.banner}>
            <Text style={styles.bannerText}>
              {I18n.t("login.ipCountry.currently_text")}{" "}
              <Text style={looks.bold}>{visitedCountry}</Text>{" "}
              {I18n.t("login.ipCountry.which_text")}
            </Text>
          </View>
        )}
        <View style={styles.body}>
          <Text style={styles.question}>{I18n.t("login.ipCountry.if_country")}</Text>
          <AdjustLabel text={I18n.t("login.country_list.placeholder")} style={styles.hint} />
          <Text style={[styles.country, !country && styles.none]}>
            {country ?? I18n.t("login.country_list.unselected")}
          </Text>
          <Text role="link" style={styles.change} onPress={onChange}>
            {I18n.t("login.country_list.change")}
          </Text>
          <TouchableButton
            text={I18n.t("register.confirm")}
            disabled={!country}
            onPress={onConfirm}
          />
        </View>
      </Animated.View>
      <View style={styles.header}>{languages}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: "flex-end", overflow: "hidden" },
  /** As high as that of the page. */
  header: { position: "absolute", top: 0, width: "100%", height: scaleSizeH(54) },
  sheet: { backgroundColor: colors.ground },
  banner: {
    minHeight: 78,
    paddingHorizontal: 24,
    paddingVertical: 16,
    justifyContent: "center",
    backgroundColor: colors.tint,
  },
  bannerText: { ...looks.body, textAlign: "center", color: colorCodes.A },
  body: { width: "100%", maxWidth: 378, alignSelf: "center", padding: 24 },
  question: { ...looks.heading, marginBottom: 4 },
  hint: { ...looks.label, color: colors.quietText, marginBottom: 16 },
  country: {
    ...looks.heading,
    ...looks.regular,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  none: { color: colors.off },
  change: {
    ...looks.body,
    alignSelf: "flex-start",
    paddingVertical: 14,
    marginBottom: 12,
    ...looks.link,
  },
});
