import { Animated, StyleSheet, View } from "react-native";

import { ScreenLayer, useLayerProgress } from "../../../common/overlays/layers";
import { colors } from "../../../common/looks/colors";
import { colorCodes } from "../../../common/looks/palettes";
import { I18n } from "../../../foundation/text/I18n";
import { AdjustLabel } from "../../../common/widgets/adjustLabel";
import { Text } from "../../../common/widgets/text";
import { TouchableButton } from "../../../foundation/widgets/touchableButton";

interface CountryQuestionProps {
  visible: boolean;
  /** Where the visitor seems to be; empty when nobody knows. */
  visitedCountry: string;
  /** The proposed or chosen country. */
  country?: string;
  onChange: () => void;
  onConfirm: () => void;
}

/** Asks for the visitor's country. It stays until it is answered. */
export function CountryQuestion({ visible, ...question }: CountryQuestionProps) {
  return (
    <ScreenLayer visible={visible}>
      <Question {...question} />
    </ScreenLayer>
  );
}

function Question(props: Omit<CountryQuestionProps, "visible">) {
  const { visitedCountry, country, onChange, onConfirm } = props;
  const progress = useLayerProgress();
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [320, 0] });
  return (
    <View style={styles.window}>
      <Animated.View style={[styles.sheet, { transform: [{ translateY }] }]}>
        {visitedCountry !== "" && (
          <View style={styles.banner}>
            <Text style={styles.bannerText}>
              {I18n.t("login.ipCountry.currently_text")}{" "}
              <Text style={styles.bold}>{visitedCountry}</Text>{" "}
              {I18n.t("login.ipCountry.which_text")}
            </Text>
          </View>
        )}
        <View style={styles.body}>
          <Text style={styles.question}>{I18n.t("login.ipCountry.if_country")}</Text>
          <AdjustLabel
            text={I18n.t("login.country_list.placeholder")}
            fontSize={14}
            style={styles.hint}
          />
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
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: "flex-end", overflow: "hidden" },
  sheet: { backgroundColor: colors.ground },
  banner: {
    minHeight: 78,
    paddingHorizontal: 24,
    paddingVertical: 16,
    justifyContent: "center",
    backgroundColor: colors.tint,
  },
  bannerText: { fontSize: 15, lineHeight: 22, textAlign: "center", color: colorCodes.A },
  bold: { fontFamily: "TavikSans-Bold" },
  body: { width: "100%", maxWidth: 378, alignSelf: "center", padding: 24 },
  question: { fontFamily: "TavikSans-Bold", fontSize: 17, marginBottom: 4 },
  hint: { color: colors.quietText, marginBottom: 16 },
  country: {
    fontSize: 18,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  none: { color: colors.off },
  change: {
    alignSelf: "flex-start",
    paddingVertical: 14,
    marginBottom: 12,
    fontSize: 15,
    color: colors.primary,
    textDecorationLine: "underline",
  },
});
