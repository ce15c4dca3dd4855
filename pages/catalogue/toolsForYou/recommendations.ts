import type { CatalogueProduct } from "#/foundation/api/catalogue";
import { toolsForYouApi } from "#/foundation/api/toolsForYou";
import { loadCountryAttributes } from "#/foundation/member/countryAttributes";

import type { Answers } from "./journey";

export async function loadRecommendations(
  { application, material, diameter }: Answers,
  country: string,
  sortAsc: boolean,
): Promise<CatalogueProduct[]> {
  const { data } = await toolsForYouApi.getRecommendedToolList({
    applicationName: application?.name ?? "",
    materialName: material?.name,
    tradeId: null,
    diameter,
    country,
    page: 0,
    perPage: 9999,
    sortField: "maximum",
    sortAsc,
  });
  return data.dataList ?? [];
}

/** The address of the page with the dealers, "" when it is not known. */
export async function loadDealersPage(country: string): Promise<string> {
  try {
    return (await loadCountryAttributes(country))["Dealer Locator"] ?? "";
  } catch {
    // The call has logged the failure, and the next press that needs the page asks again.
    return "";
  }
}
