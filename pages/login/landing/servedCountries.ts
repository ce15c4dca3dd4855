import { failureName } from "#/common/store/savedRecord";
import { countryApi } from "#/foundation/api/countries";
import { recordsOf } from "#/foundation/api/lists";
import { appSettings } from "#/foundation/settings/appSettings";
import type { SystemParameterRow } from "#/foundation/store/records";
import { uncached } from "#/platform/network/uncached";

const patienceMs = 10_000;

/**
 * The countries that the app serves. The usual client chooses its server by the member's country, which may be unknown
 * yet. So this asks the main server itself, and China's if that one doesn't answer.
 */
export async function getCountryList(): Promise<readonly SystemParameterRow[]> {
  const { baseURL, china_baseUrl } = appSettings.currentEnv;
  try {
    return await countriesAt(baseURL);
  } catch (failure) {
    console.warn("The main address gives no countries.", failureName(failure));
    return countriesAt(china_baseUrl);
  }
}

interface CountriesReply {
  data?: SystemParameterRow[] | null;
}

function countriesIn({ data }: CountriesReply): readonly SystemParameterRow[] {
  const countries = recordsOf(data);
  // An empty list can't be true: it would refuse everybody.
  if (countries.length === 0) throw new Error("An empty list");
  return countries;
}

async function countriesAt(address: string): Promise<readonly SystemParameterRow[]> {
  const stop = new AbortController();
  const clock = setTimeout(() => stop.abort(), patienceMs);
  try {
    const reply = await fetch(`${address}/api/masterdata-service/syspar/find/type/COUNTRY`, {
      headers: { Accept: "application/json", ...uncached },
      credentials: "omit",
      signal: stop.signal,
    });
    if (!reply.ok) throw new Error(`Status ${reply.status}`);
    return countriesIn((await reply.json()) as CountriesReply);
  } finally {
    clearTimeout(clock);
  }
}

const pauseMs = 2000;

/** Phones keep five connections to a server, and other calls of the login page need some of them. */
const mostCalls = 3;

/**
 * The same countries on a poor network: while there is no answer, another call follows every two seconds, and the first
 * list counts. Fails once all calls have failed.
 */
export function searchCountries(signal: AbortSignal): Promise<readonly SystemParameterRow[]> {
  return new Promise((resolve, reject) => {
    let begun = 0;
    let failed = 0;
    const call = async () => {
      if (++begun === mostCalls) stop();
      try {
        const { data } = await countryApi.getCountryList({ timeout: patienceMs, isSilent: true });
        const countries = countriesIn(data);
        stop();
        resolve(countries);
      } catch (failure) {
        if (++failed === mostCalls) reject(failure as Error);
      }
    };
    const clock = setInterval(() => void call(), pauseMs);
    const stop = () => clearInterval(clock);
    signal.addEventListener("abort", stop);
    void call();
  });
}
