import { expect, test } from "vitest";

import { channelsOf } from "./channels";

const attributes = {
  "Service Email": "help@tavik.example",
  Website: "",
  "Dealer Locator": "https://tavik.example/dealers",
  Hotline: "1 300 88",
  "Heavy Duty": "https://tavik.example/terms.pdf",
};

test.each([
  [
    "MY",
    [
      ["Hotline", "1 300 88"],
      ["Dealer Locator", "https://tavik.example/dealers"],
      ["Service Email", "help@tavik.example"],
    ],
  ],
  [
    "BR",
    [
      ["Hotline", "1 300 88"],
      ["Service Email", "help@tavik.example"],
    ],
  ],
])("%s offers the channels that have a value", (country, offered) => {
  expect(channelsOf(country, attributes).map(({ code, value }) => [code, value])).toEqual(offered);
});
