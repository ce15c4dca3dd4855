import type { NpsAnswer, NpsQuestionnaire } from "../../../foundation/api/surveys";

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
