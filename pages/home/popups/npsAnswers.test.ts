import { expect, test } from "vitest";

import type { NpsQuestionnaire } from "#/foundation/api/surveys";

import { askable } from "./npsAnswers";

test("a questionnaire without questions is left out, and so is a missing question", () => {
  const question = { type: "RATING", number: 2, title: "How is it?" };
  const sent = [
    { questionnaireId: 1, title: "None" },
    { questionnaireId: 2, title: "Odd", questions: "many" },
    null,
    { questionnaireId: 3, title: "One", questions: [null, question] },
  ] as unknown as NpsQuestionnaire[];
  expect(askable(sent)).toEqual([{ questionnaireId: 3, title: "One", questions: [question] }]);
  expect(askable(null)).toEqual([]);
});
