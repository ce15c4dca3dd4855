import { Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";

import { answered, type Journey, type Question, textOf, titles } from "./journey";

interface AnswersSoFarProps {
  journey: Journey;
  onPress: (question: Question) => void;
}

/** Each leads back to its question. */
export function AnswersSoFar({ journey, onPress }: AnswersSoFarProps) {
  const questions = answered(journey);
  if (questions.length === 0) return null;
  return (
    <View style={styles.panel}>
      {questions.map((question) => (
        <Pressable
          key={question}
          role="button"
          style={styles.line}
          onPress={() => onPress(question)}
        >
          <Text style={styles.question}>{`${I18n.t(titles[question])}: `}</Text>
          <View style={styles.answer}>
            <AdjustLabel text={textOf(question, journey.answers)} style={styles.answerText} />
          </View>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    ...lines.below,
    paddingHorizontal: 16,
    paddingVertical: 4,
    backgroundColor: colors.card,
  },
  line: { minHeight: 36, flexDirection: "row", alignItems: "center" },
  question: { ...looks.label, color: colors.quietText },
  answer: { flex: 1, alignItems: "flex-start" },
  answerText: { ...looks.label, ...looks.medium, ...looks.link },
});
