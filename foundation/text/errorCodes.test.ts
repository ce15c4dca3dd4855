import { beforeEach, expect, test } from "vitest";

import { errorCodeText, failureText, getErrorMessage, getFirstErrorCode } from "./errorCodes";
import { I18n } from "./I18n";

const GENERAL = "An unforeseen error has occurred";
const refusal = (status: number | string, content?: string) => ({
  status,
  data: { messageList: [{ content }] },
});

beforeEach(() => {
  I18n.locale = "en";
});

test.each([
  ["P10002", "errorCode.REGISTRATION_PRODUCT_ALREADY_REGISTERED"],
  ["_10001", "errorCode.TOO_FREQUENT"],
  ["10001", undefined],
  ["constructor", undefined],
  [undefined, undefined],
])("the key of code %s is %s", (code, key) => {
  expect(getErrorMessage(code)).toBe(key);
});

test("a code without a text gives the general text", () => {
  expect(errorCodeText("A10027")).toBe("Timeout");
  expect(errorCodeText("NONE")).toBe(GENERAL);
  expect(errorCodeText("constructor")).toBe(GENERAL);
});

test.each([
  ["a known code", refusal(409, "COM0023"), "The mobile number format is invalid."],
  ["a status in digits", refusal("500", "COM0023"), "The mobile number format is invalid."],
  ["another status", refusal(400, "COM0023"), GENERAL],
  ["an unknown code", refusal(500, "NEW0001"), GENERAL],
  ["no code", refusal(500), GENERAL],
  ["no message list", { status: 500, data: {} }, GENERAL],
  ["no reply", undefined, GENERAL],
])("a failed call with %s", (_name, response, text) => {
  expect(failureText({ response })).toBe(text);
});

test.each([[undefined], [{}], [{ data: null }], [{ data: { messageList: [] } }], [refusal(500)]])(
  "%o has no first code",
  (reply) => {
    expect(getFirstErrorCode(reply)).toBeUndefined();
  },
);
