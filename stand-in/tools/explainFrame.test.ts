import { expect, test } from "vitest";

import { fromHex } from "#/connectivity-module/link/hex";

import { explainFrame } from "./explainFrame";

test.each([
  [
    "numbers stay numbers",
    "02 00 2300 0100 0200 0814",
    'Response Read WORKLIGHT_AFTERGLOW_DURATION #1 {"AfterglowDuration":20}',
  ],
  [
    "codes get their names, and the access token stays secret",
    "01 02 0200 0700 0400 0801 1063",
    'Request Execute TOOL_ACCESS_TOKEN #7 {"AccessTokenCommand":"ACCESS_TOKEN_COMMAND_ADD","AccessToken":"secret"}',
  ],
  [
    "a refusal tells its reason",
    "03 01 2300 0100 0200 0804",
    'Error Write WORKLIGHT_AFTERGLOW_DURATION #1 {"ErrorCode":"NOT_PERMITTED"}',
  ],
])("%s", (_name, frame, line) => {
  expect(explainFrame(fromHex(frame))).toBe(line);
});
