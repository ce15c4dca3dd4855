import { appSettings } from "../../../foundation/settings/appSettings";
import type { SystemParameterRow } from "../../../foundation/store/records";

const patienceMs = 10_000;

/**
 * The countries that the app serves. Whoever asks may have no country yet, so this goes past the usual client, which
 * chooses its address by the country: the main address comes first, China's when that one does not answer.
 */
export async function getCountryList(): Promise<SystemParameterRow[]> {
  const { baseURL, china_baseUrl } = appSettings.currentEnv;
  try {
    return await countriesAt(baseURL);
  } catch (failure) {
    console.warn("The main address gives no countries.", nameOf(failure));
    return countriesAt(china_baseUrl);
  }
}

export const nameOf = (failure: unknown) => (failure instanceof Error ? failure.name : "");

async function countriesAt(address: string): Promise<SystemParameterRow[]> {
  const stop = new AbortController();
  const clock = setTimeout(() => stop.abort(), patienceMs);
  try {
    const reply = await fetch(`${address}/api/masterdata-service/syspar/find/type/COUNTRY`, {
      headers: { Accept: "application/json" },
      credentials: "omit",
      signal: stop.signal,
    });
    if (!reply.ok) throw new Error(`Status ${reply.status}`);
    const { data } = (await reply.json()) as { data?: SystemParameterRow[] | null };
    if (!data?.length) throw new Error("An empty list");
    return data;
  } finally {
    clearTimeout(clock);
  }
}
