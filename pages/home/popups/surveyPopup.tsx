import { Image, StyleSheet } from "react-native";

import surveyPopup from "#/assets/images/surveyPopup.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { SurveyInvitation } from "#/foundation/api/surveys";
import { I18n } from "#/foundation/text/I18n";
import { cardPadding, cardTexts, cardWidth, PopupCard } from "#/foundation/widgets/popupCard";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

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
      <Text role="heading" style={cardTexts.title}>
        {I18n.t("survey.tavikInvites")}
      </Text>
      {Number(num) > 0 && (
        <Text style={cardTexts.text}>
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
  reward: { ...looks.bold, color: colors.primary },
});
