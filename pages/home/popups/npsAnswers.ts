import { recordsOf } from "#/foundation/api/lists";
import type { NpsAnswer, NpsQuestionnaire } from "#/foundation/api/surveys";

/** The questionnaires that ask anything. */
export const askable = (
  questionnaires: readonly NpsQuestionnaire[] | null | undefined,
): readonly NpsQuestionnaire[] =>
  recordsOf(questionnaires)
    .map((questionnaire) => ({ ...questionnaire, questions: recordsOf(questionnaire.questions) }))
    .filter(({ questions }) => questions.length > 0);

/** What the member has said to each question so far, by its position. */
export type Contents = Readonly<Record<number, number | string>>;

/** Scores must be given, texts may be left out. */
export const isComplete = ({ questions }: NpsQuestionnaire, contents: Contents): boolean =>
  questions.every(({ type }, at) => type !== "RATING" || contents[at] !== undefined);

export const answersOf = (
  { questionnaireId, questions }: NpsQuestionnaire,
  contents: Contents,
): NpsAnswer[] =>
  questions.map(({ type, number }, at) => ({
    questionnaireId,
    type,
    questionNumber: number,
    content: contents[at] ?? null,
  }));
