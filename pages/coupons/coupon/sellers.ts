import { useEffect, useRef, useState } from "react";

import { couponApi, type CouponSeller } from "#/foundation/api/coupons";
import { singlePage, usePages } from "#/foundation/api/usePages";
import { addressLine } from "#/foundation/text/placeNames";

export interface SellerRow {
  key: string;
  name: string;
  address: string;
  phone: string;
  onlineStore: string;
}

const sellerRow = (seller: CouponSeller, key: string): SellerRow => ({
  key,
  name: seller.name,
  address: addressLine(seller.address, seller.city, seller.province),
  phone: seller.fixedPhone ?? "",
  onlineStore: seller.sellerOnlineStore === "null" ? "" : (seller.sellerOnlineStore ?? ""),
});

async function loadSellers(couponId: number, searchKey: string, page: number) {
  const { data } = await couponApi.getCouponSellerList({ couponId, page, perPage: 50, searchKey });
  return {
    // Sellers have no id, and two may be identical, so their position is the key.
    rows: (data.dataList ?? []).map((seller, at) => sellerRow(seller, `${page}-${at}`)),
    total: data.pagination?.totalElements ?? undefined,
  };
}

/** Starts with the first key, so that one search covers all that is typed meanwhile. */
const searchDelayMs = 1500;

/** All sellers who take a coupon and, while there is a text in the field, those that it finds. */
export function useSellers(couponId: number) {
  const [text, setText] = useState("");
  const typed = useRef("");
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);

  const keyOf = ({ key }: SellerRow) => key;
  const all = usePages({ keyOf, load: (_choice, page) => loadSellers(couponId, "", page) });
  const found = usePages({
    keyOf,
    choice: { searchKey: "" },
    load: async ({ searchKey }, page) =>
      searchKey ? loadSellers(couponId, searchKey, page) : singlePage<SellerRow>([]),
    keepsRows: true,
  });

  const callOff = () => {
    clearTimeout(waiting.current);
    waiting.current = undefined;
  };
  useEffect(() => callOff, []);
  const search = () => {
    callOff();
    found.choose({ searchKey: typed.current });
  };
  const type = (next: string) => {
    if (next === typed.current) return;
    typed.current = next;
    setText(next);
    // Cancel the search that is under way: it is for the old text.
    found.end();
    if (next === "") search();
    else waiting.current ??= setTimeout(search, searchDelayMs);
  };

  // The rows still belong to the old text. Scrolling or pulling searches for the new one at once.
  const isOutdated = text !== "" && found.choice.searchKey !== text;
  const pages = text === "" ? all : found;
  return {
    text,
    type,
    pages: isOutdated ? { ...pages, isKnown: false, loadNext: search, refresh: search } : pages,
  };
}
