import { isRecord } from "#/common/store/savedRecord";
import { appSettings } from "#/foundation/settings/appSettings";
import { isFrom } from "#/platform/webView/contract";

/**
 * Whether a message comes from a host that may log members in and out: that of the page which the back end has named,
 * or one from the app's settings. The web view also follows links to other sites, and those may post anything.
 */
export function isTrustedPage(page: string, sender: string): boolean {
  const addresses = [page, ...Object.values<unknown>({ ...appSettings.currentEnv })];
  return addresses.some((address) => typeof address === "string" && isFrom(address, sender));
}

/** The message of an identity page as a record; undefined for any other text. */
export function readPageMessage(text: string): Record<string, unknown> | undefined {
  try {
    const message: unknown = JSON.parse(text);
    return isRecord(message) ? message : undefined;
  } catch {
    // Pages also post texts that aren't meant for the app.
    return undefined;
  }
}
