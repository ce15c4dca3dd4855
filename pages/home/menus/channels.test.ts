import { expect, test } from "vitest";

import { channelsOf } from "./channels";

const attributes = [
  { code: "Service Email", value: "help@tavik.example" },
  { code: "Hotline", value: "000" },
  { code: "Website", value: "" },
  { code: "Dealer Locator", value: "https://tavik.example/dealers" },
  { code: "Hotline", value: "1 300 88" },
  { code: "Heavy Duty", value: "https://tavik.example/terms.pdf" },
];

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
])(
  "%s offers the channels that have a value, the later entry where there are two",
  (country, offered) => {
    expect(channelsOf(country, attributes).map(({ code, value }) => [code, value])).toEqual(
      offered,
    );
  },
);
