import { countryApi } from "../api/countries";

/** Contacts and addresses in a country, by their code: "Hotline", "Dealer Locator" and so on. */
export type CountryAttributes = Readonly<Partial<Record<string, string>>>;

/** Of several with the same code the last one counts. */
export async function loadCountryAttributes(country: string): Promise<CountryAttributes> {
  const { data } = await countryApi.getProps(country);
  return Object.fromEntries((data.data ?? []).map(({ code, value }) => [code, value]));
}
