import { Image, StyleSheet } from "react-native";

import { surveyPopup } from "../../../assets/images";
import type { SurveyInvitation } from "../../../foundation/api/surveys";
import { cardPadding, cardWidth, PopupCard } from "../../../foundation/overlays/popupCard";
import { colors } from "../../../common/looks/colors";
import { I18n } from "../../../foundation/text/I18n";
import { Text } from "../../../common/widgets/text";
import { TouchableButton } from "../../../foundation/widgets/touchableButton";

interface SurveyPopupProps {
  survey: SurveyInvitation;
  onStart: () => void;
  onClose: () => void;
}

export function SurveyPopup({ survey, onStart, onClose }: SurveyPopupProps) {
  const { rewardNum: num, rewardType, cashUnit: unit } = survey;
  const reward =
    rewardType === "POINTS_REWARD"
      ? I18n.t("survey.willEarnPoints2", { num })
      : I18n.t("survey.willEarnCash2", { num, unit });
  return (
    <PopupCard onClose={onClose}>
      <Image source={surveyPopup} style={styles.picture} />
      <Text role="heading" style={styles.title}>
        {I18n.t("survey.tavikInvites")}
      </Text>
      {Number(num) > 0 && (
        <Text style={styles.text}>
          {I18n.t("survey.willEarnPoints1")}
          <Text style={styles.reward}>{reward}</Text>
          {I18n.t("survey.willEarnPoints3")}
        </Text>
      )}
      <TouchableButton text={I18n.t("survey.startSurvey")} onPress={onStart} />
    </PopupCard>
  );
}

const styles = StyleSheet.create({
  // The drawing is twice as wide as high.
  picture: { width: cardWidth, height: cardWidth / 2, margin: -cardPadding, marginBottom: 0 },
  title: { fontFamily: "TavikSans-Bold", fontSize: 18, lineHeight: 25, textAlign: "center" },
  text: { color: colors.quietText, fontSize: 15, lineHeight: 22, textAlign: "center" },
  reward: { color: colors.primary, fontFamily: "TavikSans-Bold" },
});
