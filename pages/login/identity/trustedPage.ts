import { appSettings } from "#/foundation/settings/appSettings";
import { isFrom } from "#/platform/webView/contract";

/**
 * Whether a message comes from a host that may log members in and out: the one of the page that the back end
 * named, or one of the app's own settings. A web view also follows links to other sites.
 */
export function isTrustedPage(page: string, sender: string): boolean {
  const addresses = [page, ...Object.values<unknown>({ ...appSettings.currentEnv })];
  return addresses.some((address) => typeof address === "string" && isFrom(address, sender));
}

/** What an identity page told the app; undefined for what is no such message. */
export function readPageMessage(text: string): Record<string, unknown> | undefined {
  try {
    const message: unknown = JSON.parse(text);
    return isRecord(message) ? message : undefined;
  } catch {
    // Pages also post texts for others.
    return undefined;
  }
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);
