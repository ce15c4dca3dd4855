import type { ErrorParams } from "#/foundation/navigation/params/registration";
import { appSettings } from "#/foundation/settings/appSettings";
import type { TextKey } from "#/foundation/text/I18n";

import { noNetworkKey } from "./errorKey";

export type ErrorContent =
  /** `rescan`: the tool has a second code, which must be taken. */
  | { variant: "plain" | "rescan"; message: TextKey; advice?: TextKey; scanResult: string }
  /** A security label with a web page of its own. */
  | { variant: "label"; address: string };

export function errorContent({ errorMessage, scanResult = "" }: ErrorParams): ErrorContent {
  const general = "errorCode.unExceptionError";
  if (errorMessage === noNetworkKey) {
    return { variant: "plain", message: general, advice: noNetworkKey, scanResult };
  }
  const message = errorMessage || (scanResult ? "errorCode.DD_ANTI_FAKE_CHECK_FAILED" : general);
  if (message === "errorCode.P600101") return { variant: "rescan", message, scanResult };
  const address = labelAddress(scanResult);
  return address ? { variant: "label", address } : { variant: "plain", message, scanResult };
}

/** Only the last part of the scanned address is taken over, so that the link always leads to the label service. */
function labelAddress(scanned: string): string | undefined {
  const host = appSettings.securityLabelHost;
  const start = ["https", "http"]
    .map((scheme) => `${scheme}://${host}/`)
    .find((address) => scanned.toLowerCase().includes(address));
  return start && start + scanned.slice(scanned.lastIndexOf("/") + 1);
}
