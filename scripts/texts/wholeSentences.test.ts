import { expect, test } from "vitest";

import { readableSentences, sentencesAround } from "./wholeSentences";

const english = new Map([
  ["toolDetail.alerts.deleteTextLeft", "Delete "],
  ["toolDetail.alerts.deleteTextRight.one", "alert?"],
  ["toolDetail.alerts.deleteTextRight.other", "alerts?"],
]);

test("sentences are listed as members read them, in singular and plural and with sample values", () => {
  const texts = new Map([
    ["toolDetail.alerts.deleteTextRight.one", "alerta?"],
    ["toolDetail.commonAfterGlow.range", "De %{range} segundos"],
  ]);
  const whole = readableSentences({ code: "pt", of: "module", texts, english });
  expect(whole).toEqual(
    expect.arrayContaining(["Delete 1 alerta?", "Delete 3 alerts?", "De 0-250 segundos"]),
  );
});

test.each([
  ["toolDetail.alerts.deleteTextLeft", ["⟦Delete ⟧3 alerts?"]],
  ["toolDetail.alerts.deleteTextRight.one", ["Delete 1 ⟦alert?⟧"]],
  ["modal.ok", []],
])("writers see %s in its sentence", (key, sentences) => {
  expect(sentencesAround(key, { of: "module", code: "pt" }, english)).toEqual(sentences);
});
