import { useState } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";

import walletSuccess from "#/assets/images/wallet_success.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { type NpsQuestion, type NpsQuestionnaire, surveyApi } from "#/foundation/api/surveys";
import { useReply } from "#/foundation/api/useReply";
import { preventDoubleClick } from "#/foundation/feedback/clickGuard";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { I18n } from "#/foundation/text/I18n";
import { cardTexts, PopupCard } from "#/foundation/widgets/popupCard";
import { TextArea } from "#/foundation/widgets/textArea";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

import { answersOf, type Contents, isComplete } from "./npsAnswers";
import type { Inquiry } from "./useInquiry";

interface NpsPopupProps {
  questionnaires: readonly NpsQuestionnaire[];
  inquiry: Inquiry;
  onDone: () => void;
}

/** Asks one questionnaire after the other, and thanks for the last one. */
export function NpsPopup({ questionnaires, inquiry, onDone }: NpsPopupProps) {
  const [left, setLeft] = useState(questionnaires);
  const [contents, setContents] = useState<Contents>({});
  const [shown, ...others] = left;

  const goOn = () => {
    setLeft(others);
    setContents({});
  };
  const { send, isWaiting, end } = useReply({
    ask: (questionnaire: NpsQuestionnaire) =>
      inquiry.replyWith(surveyApi.saveNps(answersOf(questionnaire, contents))),
    onReply: goOn,
    onFailure: () => {
      dynamicToastInfo(I18n.t("nps.submitFailed"), 2);
      // Keep this one, to be sent again. The others are asked another time.
      setLeft((current) => current.slice(0, 1));
    },
  });
  const close = ({ questionnaireId }: NpsQuestionnaire) => {
    // The answers are under way: don't wait for the reply, but don't cancel the questionnaire either.
    if (isWaiting) end();
    // If this call fails, the member is just asked again.
    else inquiry.replyWith(surveyApi.cancelNps(questionnaireId)).catch(() => undefined);
    if (others.length > 0) goOn();
    else onDone();
  };

  return (
    <PopupCard onClose={shown ? () => preventDoubleClick(() => close(shown)) : onDone}>
      {shown ? (
        <>
          <Text role="heading" style={cardTexts.title}>
            {shown.title}
          </Text>
          <View style={styles.line} />
          {shown.questions.map((question, at) => (
            <Question
              key={`${shown.questionnaireId} ${at}`}
              question={question}
              content={contents[at]}
              onChange={(content) => setContents((old) => ({ ...old, [at]: content }))}
            />
          ))}
          <TouchableButton
            text={I18n.t("myTools.submit_review_button")}
            disabled={!isComplete(shown, contents)}
            isLoading={isWaiting}
            onPress={() => send(shown)}
          />
        </>
      ) : (
        <>
          <Image source={walletSuccess} style={styles.success} />
          <Text role="heading" style={cardTexts.title}>
            {I18n.t("nps.done")}
          </Text>
          <Text style={cardTexts.text}>{I18n.t("nps.thanks")}</Text>
        </>
      )}
    </PopupCard>
  );
}

interface QuestionProps {
  question: NpsQuestion;
  content?: number | string;
  onChange: (content: number | string) => void;
}

function Question({ question, content, onChange }: QuestionProps) {
  const { type, title, minValueHint, maxValueHint } = question;
  return (
    <View style={styles.question}>
      <Text style={looks.body}>
        {type === "RATING" && <Text style={styles.mandatory}>{"* "}</Text>}
        {title}
      </Text>
      {type === "RATING" && (
        <>
          <View role="radiogroup" accessibilityLabel={title} style={styles.scores}>
            {scores.map((score) => (
              <Pressable
                key={score}
                role="radio"
                aria-checked={score === content}
                accessibilityLabel={String(score)}
                style={styles.touch}
                onPress={() => onChange(score)}
              >
                <View style={[styles.score, score === content && styles.chosen]}>
                  <Text style={[styles.number, score === content && styles.chosenNumber]}>
                    {score}
                  </Text>
                </View>
              </Pressable>
            ))}
          </View>
          <View style={styles.hints}>
            <Text style={styles.hint}>{`0 = ${minValueHint ?? ""}`}</Text>
            <Text style={[styles.hint, styles.right]}>{`10 = ${maxValueHint ?? ""}`}</Text>
          </View>
        </>
      )}
      {type === "COMPLETION" && (
        <TextArea
          label={title}
          text={String(content ?? "")}
          maxLength={500}
          rows={4}
          submitBehavior="blurAndSubmit"
          returnKeyType="done"
          onChange={onChange}
        />
      )}
    </View>
  );
}

const scores = Array.from({ length: 11 }, (_, score) => score);

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: colors.line },
  question: { gap: 10 },
  mandatory: { color: colors.danger },
  scores: { flexDirection: "row" },
  touch: { flex: 1, height: 44, alignItems: "center", justifyContent: "center" },
  score: {
    width: "92%",
    maxWidth: 26,
    aspectRatio: 1,
    borderRadius: 13,
    borderWidth: 1,
    borderColor: colors.primary,
    alignItems: "center",
    justifyContent: "center",
  },
  chosen: { backgroundColor: colors.primary },
  number: { ...looks.hint, ...looks.medium, color: colors.primary },
  chosenNumber: { color: colors.onDark },
  hints: { flexDirection: "row", justifyContent: "space-between", gap: 16 },
  hint: { ...looks.hint, flexShrink: 1, color: colors.quietText },
  right: { textAlign: "right" },
  success: { width: 90, height: 90, alignSelf: "center" },
});
