import { expect, test } from "vitest";

import { cutAtMatches } from "./sellerSelection";

test.each([
  ["Toolhouse (Ubi)", "tool", ["", "Tool", "house (Ubi)"]],
  ["Toolhouse (Ubi)", "(", ["Toolhouse ", "(", "Ubi)"]],
  ["A+B+C", "+", ["A", "+", "B", "+", "C"]],
  ["Toolhouse", "", ["Toolhouse"]],
])("%s searched for %j", (text, searched, pieces) => {
  expect(cutAtMatches(text, searched)).toEqual(pieces);
});
