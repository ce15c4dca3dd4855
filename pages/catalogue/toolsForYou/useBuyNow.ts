import { useEffect, useEffectEvent, useRef, useState } from "react";

import type { CatalogueProduct } from "#/foundation/api/catalogue";
import { toolsForYouApi } from "#/foundation/api/toolsForYou";
import type { CouponGrant } from "#/foundation/store/records";

export interface Coupon extends CouponGrant {
  id: number;
}

/** The answer to "Buy now". */
export type Offer = { tool: CatalogueProduct } & (
  | { coupon: Coupon }
  /** There is no coupon. This is the address of the page that tells where the tool is sold, "" if there is none. */
  | { dealers: string }
  | { failure: unknown }
);

async function couponFor({ sku, baretoolNum }: CatalogueProduct): Promise<Coupon | undefined> {
  const { data } = await toolsForYouApi.buyNow({ sku, baretoolNum });
  const coupon = data.data?.participatedDetails?.[0]?.couponDtoList?.[0];
  return coupon?.id === undefined ? undefined : { ...coupon, id: coupon.id };
}

interface BuyNowOptions {
  /** Address of the page that tells where tools are sold. */
  findDealers: () => Promise<string>;
  /** Whether an offer can be shown now. */
  isFree: boolean;
  /** Returns whether the offer stays open; the next one then waits. */
  show: (offer: Offer) => boolean;
}

/** Members can ask for several tools at a time. The offers show one after the other. */
export function useBuyNow({ findDealers, isFree, show }: BuyNowOptions) {
  const [asked, setAsked] = useState<readonly CatalogueProduct["id"][]>([]);
  const offers = useRef<Offer[]>([]);

  const offerFor = async (tool: CatalogueProduct): Promise<Offer> => {
    try {
      const coupon = await couponFor(tool);
      return coupon ? { tool, coupon } : { tool, dealers: await findDealers() };
    } catch (failure) {
      return { tool, failure };
    }
  };
  const buy = async (tool: CatalogueProduct) => {
    setAsked((others) => [...others, tool.id]);
    offers.current.push(await offerFor(tool));
    setAsked((others) => others.filter((id) => id !== tool.id));
  };

  const showNext = useEffectEvent(() => {
    while (isFree) {
      const next = offers.current.shift();
      if (!next || show(next)) return;
    }
  });
  // `asked` changes whenever an offer arrives.
  useEffect(() => showNext(), [isFree, asked]);

  return { asked, buy };
}
