import { useEffect } from "react";
import { View } from "react-native";

import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { showPointsToast } from "#/foundation/member/pointsToast";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Outcome } from "#/foundation/widgets/outcome";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

/** Thanks for a review, or for several, and tells what they earned. */
export function Successful() {
  const navigation = useAppNavigation();
  const arrival = useRouteParams<"successful">();
  // A further review opens this page with new parameters, the back key with the old ones: each shows its points once.
  useEffect(() => {
    if (arrival.point > 0) showPointsToast(arrival.point);
  }, [arrival]);

  const leave =
    (event: "review_more" | "check_my_review" | "to_homepage", open: () => void): (() => void) =>
    () => {
      onTrackEvent(eventNameObject[event], { category: "submit review" });
      open();
    };
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle hideBack title={I18n.t("productReview.submit_successfully")} />
      <Outcome
        headline={I18n.t("productReview.submit_successfully")}
        text={I18n.t("productReview.thanks")}
        next={[
          {
            text: I18n.t("productReview.review_more"),
            onPress: leave("review_more", () => navigation.navigate("reviewCenter")),
          },
          {
            text: I18n.t("productReview.check_my_review"),
            onPress: leave("check_my_review", () =>
              navigation.navigate("reviewCenter", { reviewed: true }),
            ),
          },
        ]}
        onGoHome={leave("to_homepage", () => navigation.navigate("Home"))}
      />
    </View>
  );
}
