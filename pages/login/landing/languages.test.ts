import { expect, test } from "vitest";

import { offeredLanguages } from "./languages";

test.each([
  [
    ["pt-PT", "en-GB"],
    ["English", "Espanhol"],
  ],
  [
    ["zh-Hant-HK", "zh-CN"],
    ["简体中文", "繁體中文"],
  ],
  [["te-IN"], ["తెలుగు"]],
  [
    ["te-IN", "hi-IN"],
    ["हिन्दी", "తెలుగు"],
  ],
  [["shi-MA", "fr-MA"], ["Français"]],
  [["de-DE", "sv-SE"], ["English"]],
])("a phone in %j offers %j", (tags, names) => {
  expect(offeredLanguages(tags)).toEqual(names);
});
