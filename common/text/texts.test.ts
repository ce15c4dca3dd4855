import { beforeEach, expect, test } from "vitest";

import type { TranslationOf } from "./tables";
import { addTexts, type TextTables, textsIn } from "./texts";

const english = {
  cancel: "Cancel",
  period: ".",
  order: { most: "At most %{number} of them", tabs: ["New", "%{count} old"] as const },
  /** By the server's name of the way. */
  ways: { CASH: "Cash", POINTS: "Points" },
};
const englishTools = { mode: "Mode", alerts: { one: "alert", other: "%{count} alerts" } };

let tables: TextTables;
const texts = () => textsIn<typeof english>(tables);
const toolTexts = () => textsIn<typeof englishTools>(tables, "tools");

beforeEach(() => {
  tables = { locale: "pt", translations: { en: english } };
  addTexts(tables, "en", { tools: englishTools });
  addTexts(tables, "pt", { tools: { alerts: { one: "alerta", other: "%{count} alertas" } } });
  addTexts(tables, "pt", { cancel: "Cancelar", period: "" });
});

test("the member's language comes first, then English", () => {
  expect(texts().t("cancel")).toBe("Cancelar");
  expect(texts().t("period")).toBe("");
  expect(texts().t("ways")["CASH"]).toBe("Cash");
  expect(texts().t("ways")["constructor"]).toBeUndefined();
  expect(toolTexts().t("mode")).toBe("Mode");
  tables.locale = "en";
  expect(texts().t("cancel")).toBe("Cancel");
});

test.each([
  [{ number: "$&" }, "At most $& of them"],
  [{ number: 12 }, "At most 12 of them"],
  [{ number: 0 }, "At most  of them"],
  [undefined, "At most  of them"],
])("%o fills the placeholder", (params, text) => {
  expect(texts().t("order.most", params)).toBe(text);
});

test("both kinds of placeholder are filled, and the caller's record stays as it was", () => {
  addTexts(tables, "pt", { cancel: "{{num}}%{unit}" });
  const params = { num: 5, unit: "", other: 0 };
  expect(texts().t("cancel", params)).toBe("5");
  expect(params).toEqual({ num: 5, unit: "", other: 0 });
});

test("a count chooses the form of a text", () => {
  expect(toolTexts().t("alerts", { count: 1 })).toBe("alerta");
  expect(toolTexts().t("alerts", { count: 3 })).toBe("3 alertas");
});

test("callers get copies of lists and records", () => {
  delete texts().t("ways")["CASH"];
  expect(texts().t("ways")["CASH"]).toBe("Cash");
  texts().t("order.tabs").pop();
  expect(texts().t("order.tabs", { count: 2 })).toEqual(["New", "2 old"]);
});

test("a key that is built at run time returns a text or undefined", () => {
  expect(texts().find("order.most", { number: 1 })).toBe("At most 1 of them");
  expect(toolTexts().find("mode")).toBe("Mode");
  for (const key of ["order", "order.tabs", "order.none", "cancel.length", "ways.constructor", ""])
    expect(texts().find(key)).toBeUndefined();
});

test("the compiler knows the keys and what stands under them", () => {
  const known = texts();
  // @ts-expect-error misspelt
  expect(known.t("cancle")).toBe("[missing text: cancle]");
  // @ts-expect-error a key of other tables
  expect(known.t("mode")).toBe("[missing text: mode]");
  // @ts-expect-error a list is no text
  const title: string = known.t("order.tabs");
  expect(title).toHaveLength(2);

  const tables: TranslationOf<typeof english>[] = [
    { order: { tabs: ["Novos", "%{count} antigos"] } },
    // @ts-expect-error a shorter list
    { order: { tabs: ["Novos"] } },
    // @ts-expect-error misspelt
    { order: { tab: ["Novos", "%{count} antigos"] } },
    // @ts-expect-error a text in place of a list
    { order: { tabs: "Novos" } },
  ];
  expect(tables).toHaveLength(4);
});
