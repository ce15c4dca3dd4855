import { sendRequest } from "#/common/http/sendRequest";
import { failureName } from "#/common/store/savedRecord";
import { countryApi } from "#/foundation/api/countries";
import { recordsOf } from "#/foundation/api/lists";
import { appSettings } from "#/foundation/settings/appSettings";
import type { SystemParameterRow } from "#/foundation/store/records";

const patienceMs = 10_000;

/** The countries that the app serves, for the landing page, which repeats the call. */
export const servedCountries = async () =>
  countriesIn((await countryApi.getCountryList({ timeout: patienceMs, isSilent: true })).data);

/**
 * The same for everybody else. The usual client chooses its server by the member's country, which may be unknown yet. So
 * this asks the main server itself, and China's if that one doesn't answer.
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

async function countriesAt(address: string) {
  const { status, data = {} } = await sendRequest({
    method: "GET",
    address: `${address}/api/masterdata-service/syspar/find/type/COUNTRY`,
    timeoutMs: patienceMs,
  });
  if (status !== 200) throw new Error(`Status ${status}`);
  return countriesIn(data as CountriesReply);
}
