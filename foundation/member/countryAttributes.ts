import { countryApi } from "../api/countries";

/** Facts about a country by their code. Of several with the same code the last one counts. */
export async function loadCountryAttributes(
  country: string,
): Promise<Partial<Record<string, string>>> {
  const { data } = await countryApi.getProps(country);
  return Object.fromEntries((data.data ?? []).map(({ code, value }) => [code, value]));
}
