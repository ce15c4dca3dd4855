import { useEffect, useRef, useState } from "react";

import { couponApi, type CouponSeller } from "#/foundation/api/coupons";
import { singlePage, usePages } from "#/foundation/api/usePages";
import { replaceEmoji } from "#/foundation/format/emoji";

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
  address: [seller.address, seller.city, seller.province]
    .filter((part) => part !== null && part !== undefined)
    .join(","),
  phone: seller.fixedPhone ?? "",
  onlineStore: seller.sellerOnlineStore === "null" ? "" : (seller.sellerOnlineStore ?? ""),
});

async function loadSellers(couponId: number, searchKey: string, page: number) {
  const { data } = await couponApi.getCouponSellerList({ couponId, page, perPage: 50, searchKey });
  return {
    // Sellers have no id, and two may be told apart by nothing but their place.
    rows: (data.dataList ?? []).map((seller, at) => sellerRow(seller, `${page}-${at}`)),
    total: data.pagination?.totalElements ?? undefined,
  };
}

/** From the first change of the text on. What is typed meanwhile is searched for in one go. */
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
  const type = (changed: string) => {
    const next = replaceEmoji(changed);
    if (next === typed.current) return;
    typed.current = next;
    setText(next);
    // What is still on its way belongs to another text.
    found.end();
    if (next === "") search();
    else waiting.current ??= setTimeout(search, searchDelayMs);
  };

  // The rows below the text are still those of another one; scrolling and pulling bring its own.
  const isOutdated = text !== "" && found.choice.searchKey !== text;
  const pages = text === "" ? all : found;
  return {
    text,
    type,
    pages: isOutdated ? { ...pages, isKnown: false, loadNext: search, refresh: search } : pages,
  };
}
