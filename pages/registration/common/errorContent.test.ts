import { expect, test } from "vitest";

import type { ErrorParams } from "#/foundation/navigation/params/registration";

import { errorContent, type ErrorContent } from "./errorContent";
import { noNetworkKey } from "./errorKey";

const general = "errorCode.unExceptionError";
const label = "https://labels.tavik.example/";

test.each<[string, ErrorParams, ErrorContent]>([
  ["nothing known", {}, { variant: "plain", message: general, scanResult: "" }],
  [
    "no network",
    { errorMessage: noNetworkKey },
    { variant: "plain", message: general, advice: noNetworkKey, scanResult: "" },
  ],
  [
    "label in capitals, its number as scanned",
    { scanResult: "HTTPS://LABELS.TAVIK.EXAMPLE/T/Ab12" },
    { variant: "label", address: `${label}Ab12` },
  ],
  [
    "address that only looks like a label's",
    { scanResult: "https://labels.tavik.example.evil.test/Ab12" },
    {
      variant: "plain",
      message: "errorCode.DD_ANTI_FAKE_CHECK_FAILED",
      scanResult: "https://labels.tavik.example.evil.test/Ab12",
    },
  ],
  [
    "second code wanted, though a label was scanned",
    { errorMessage: "errorCode.P600101", scanResult: `${label}Ab12` },
    { variant: "rescan", message: "errorCode.P600101", scanResult: `${label}Ab12` },
  ],
])("%s", (_name, params, content) => {
  expect(errorContent(params)).toEqual(content);
});
