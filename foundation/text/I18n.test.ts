import { beforeEach, expect, test } from "vitest";
import { I18n } from "./I18n";

beforeEach(() => {
  I18n.locale = "pt";
  I18n.translations.pt = {
    common: { cancel: "Cancelar", period: "" },
    coupon: { index: { title: "Cupons" } },
    connectivity: { alerts: { one: "alerta", other: "%{count} alertas" } },
    errorCode: { ERROR_PHONE_WRONG: "Celular errado" },
  };
});

test.each([
  ["own language", "common.cancel", undefined, "Cancelar"],
  [
    "English where the language lacks a text",
    "login.login_button",
    undefined,
    "LOGIN WITH MY TAVIK ID",
  ],
  ["an empty text is a text", "common.period", undefined, ""],
  [
    "a value with a special meaning in patterns",
    "errorCode.GOE0204",
    { number: "$&" },
    "User can redeem $& piece(s) at most for this gift.",
  ],
  [
    "0 prints as nothing",
    "errorCode.GOE0204",
    { number: 0 },
    "User can redeem  piece(s) at most for this gift.",
  ],
  ["one", "alerts", { scope: "connectivity", count: 1 }, "alerta"],
  ["other", "alerts", { scope: "connectivity", count: 3 }, "3 alertas"],
  [
    "the next key that has a text",
    "none",
    { scope: "common", defaults: [{ scope: "nor" }, { scope: "cancel" }] },
    "Cancelar",
  ],
  [
    "a key that a server error names without its section",
    "ERROR_PHONE_WRONG",
    undefined,
    "Celular errado",
  ],
  [
    "a key outside all tables",
    "errorCode.USER_BLOCKED",
    undefined,
    "This account has been blocked. Please contact customer care.",
  ],
])("%s", (_name, key, params, text) => {
  expect(I18n.t(key, params)).toBe(text);
});

test.each(["errorCode.NONE", "errorCode.constructor", "common.cancel.length", "toString"])(
  "%s has no text",
  (key) => {
    expect(I18n.t(key)).toContain("missing");
  },
);

test("both kinds of placeholder are filled, and the caller's record stays as it was", () => {
  I18n.translations.pt = { survey: { cash: "{{num}}%{unit}" } };
  const params = { num: 5, unit: "", other: 0 };
  expect(I18n.t("survey.cash", params)).toBe("5");
  expect(params).toEqual({ num: 5, unit: "", other: 0 });
});
