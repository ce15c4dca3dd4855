import type { CatalogueProduct } from "#/foundation/api/catalogue";
import { toolsForYouApi } from "#/foundation/api/toolsForYou";
import { loadCountryAttributes } from "#/foundation/member/countryAttributes";
import type { CouponGrant } from "#/foundation/store/records";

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

export interface Coupon extends CouponGrant {
  id: number;
}

/** The coupon with which a member can buy a tool; undefined if there is none. */
export async function couponFor({
  sku,
  baretoolNum,
}: CatalogueProduct): Promise<Coupon | undefined> {
  const { data } = await toolsForYouApi.buyNow({ sku, baretoolNum });
  const coupon = data.data?.participatedDetails?.[0]?.couponDtoList?.[0];
  return coupon?.id === undefined ? undefined : { ...coupon, id: coupon.id };
}

/** The address of the page with the dealers, "" if the country has none. */
export const loadDealersPage = async (country: string): Promise<string> =>
  (await loadCountryAttributes(country))["Dealer Locator"] ?? "";
