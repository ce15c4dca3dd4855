import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "../../../assets/icons/glyphs";
import { colors } from "../../../common/looks/colors";
import { glyphLook, looks } from "../../../common/looks/text";
import { Text } from "../../../common/widgets/text";
import { eventNameObject } from "../../../foundation/analytics/eventNames";
import { onTrackEvent } from "../../../foundation/analytics/tealium";
import { showPointsToast } from "../../../foundation/member/pointsToast";
import { useAppNavigation, useRouteParams } from "../../../foundation/navigation/useAppNavigation";
import { whileInFront } from "../../../foundation/navigation/whileInFront";
import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { I18n } from "../../../foundation/text/I18n";
import { TavikHeaderWithLogo } from "../../../foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
import { ButtonType, TouchableButton } from "../../../foundation/widgets/touchableButton";

/** Thanks for a review, or for several, and tells what they earned. */
export function Successful() {
  const navigation = useAppNavigation();
  const arrival = useRouteParams<"successful">();
  // Each further review leads here with a record of its own, and the back key with the old one.
  useEffect(() => {
    if (arrival.point > 0) showPointsToast(arrival.point);
  }, [arrival]);

  const leave = (
    event: "review_more" | "check_my_review" | "to_homepage",
    open: () => void,
  ): (() => void) =>
    whileInFront(navigation, () => {
      onTrackEvent(eventNameObject[event], { category: "submit review" });
      open();
    });
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle hideBack title={I18n.t("productReview.submit_successfully")} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.badge}>
          <Text aria-hidden style={styles.check}>
            {glyphs.check}
          </Text>
        </View>
        <Text role="heading" style={styles.headline}>
          {I18n.t("productReview.submit_successfully")}
        </Text>
        <Text style={styles.text}>{I18n.t("productReview.thanks")}</Text>
        <TouchableButton
          text={I18n.t("productReview.review_more")}
          onPress={leave("review_more", () => navigation.navigate("reviewCenter"))}
        />
        <TouchableButton
          type={ButtonType.TRANSPARENT_WITH_BORDER}
          text={I18n.t("productReview.check_my_review")}
          onPress={leave("check_my_review", () =>
            navigation.navigate("reviewCenter", { reviewed: true }),
          )}
        />
        <Text
          role="link"
          style={styles.home}
          onPress={leave("to_homepage", () => navigation.navigate("Home"))}
        >
          {I18n.t("productReview.back_to_home")}
        </Text>
      </ScrollView>
    </View>
  );
}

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
  check: { ...glyphLook(44), color: colors.onDark },
  headline: { ...looks.headline, textAlign: "center" },
  text: { ...looks.body, marginBottom: 16, color: colors.quietText, textAlign: "center" },
  home: { ...looks.body, ...looks.link, padding: 12, textAlign: "center" },
});
