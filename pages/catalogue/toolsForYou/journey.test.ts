import { expect, test } from "vitest";

import {
  after,
  answered,
  type Application,
  type Journey,
  measureOf,
  returnTo,
  stepBack,
} from "./journey";

const application = (key: string): Application => ({ id: 1, name: "A job", picture: "", key });

test.each([
  ["Corte", "diameter", "toolsForYou.cuttingPhrase"],
  ["Cinzelamento", "diameter", "toolsForYou.chisellingPhrase"],
  ["PERFURAÇÃO DE NÚCLEO", "diameter", "toolsForYou.coreDrillingPhrase"],
  ["Perfuração", "diameter", "toolsForYou.drillingPhrase"],
  ["Condução", "diameter", "toolsForYou.diameterPhrase"],
  ["Medição", "diameter", "toolsForYou.diameterPhrase"],
  ["", "diameter", "toolsForYou.diameterPhrase"],
  ["Mistura / Compressão", "tools", undefined],
  ["FRESAGEM", "tools", undefined],
  ["Aplainamento", "tools", undefined],
  ["Lixamento", "tools", undefined],
  ["Aquecimento", "tools", undefined],
])("behind the material of %j comes %s", (key, next, measure) => {
  const chosen = application(key);
  expect(after("application", chosen)).toEqual({ next: "material", skipped: [] });
  expect(after("material", chosen)).toEqual({
    next,
    skipped: next === "tools" ? ["diameter"] : [],
  });
  expect(measureOf(chosen)).toBe(measure);
});

test("light needs neither material nor diameter", () => {
  expect(after("application", application("ILUMINAÇÃO"))).toEqual({
    next: "tools",
    skipped: ["material", "diameter"],
  });
});

test("on the way back a step keeps its answer, and later ones lose theirs", () => {
  const drilling = application("Perfuração");
  const wood = { id: 2, name: "Wood", picture: "" };
  const answers = { application: drilling, material: wood, diameter: 0 };
  const dealers: Journey = { step: "dealers", answers, address: "https://dealers.example" };

  const tools = stepBack(dealers)!;
  expect(tools).toEqual({ step: "tools", answers });
  expect(answered(tools)).toEqual(["application", "material", "diameter"]);
  const diameter = stepBack(tools)!;
  expect(diameter).toEqual({ step: "diameter", answers });
  const material = stepBack(diameter)!;
  expect(material).toEqual({
    step: "material",
    answers: { application: drilling, material: wood },
  });
  expect(returnTo("material", tools)).toEqual(material);
  expect(answered(material)).toEqual(["application"]);
  const first = stepBack(material)!;
  expect(first).toEqual({ step: "application", answers: { application: drilling } });
  expect(stepBack(first)).toBeUndefined();

  // Going back leaves out a step that was skipped.
  const light: Journey = { step: "tools", answers: { application: application("Iluminação") } };
  expect(stepBack(light)?.step).toBe("application");
});
