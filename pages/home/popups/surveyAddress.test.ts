import { expect, test } from "vitest";

import { surveyAddress } from "./surveyAddress";

const env = { baseURL: "https://eu.tavik.example", china_baseUrl: "https://cn.tavik.example" };
const page = { env, apiDomain: ".tavik.example", language: "pt", token: "a.b.c" };
const survey = { surveyId: 5, note: "x/y" };
const record = "%7B%22surveyId%22%3A5%2C%22note%22%3A%22x%2Fy%22%7D";

test.each([
  ["BR", "https%3A%2F%2Feu.tavik.example"],
  ["CN", "https%3A%2F%2Fcn.tavik.example"],
])("the survey of a member in %s", (country, api) => {
  expect(surveyAddress({ ...page, survey, country })).toBe(
    `https://eu-web.tavik.example/survey/pt/${record}/a.b.c/${api}`,
  );
});
