import type { Page } from "@playwright/test";

import type { World } from "#/stand-in/backend/world";

const address = "/desk/data/coupons";

/** Redeems a coupon like a seller who has scanned the code on the phone. */
export async function redeemAtCounter(app: Page, couponName: string) {
  const coupons = (await (await app.request.get(address)).json()) as World["coupons"];
  const shown = coupons.find(({ code, couponDto }) => code && couponDto.couponName === couponName);
  if (!shown) throw new Error(`No code was given out for "${couponName}".`);
  Object.assign(shown, { status: "1", redeemTime: Date.now() });
  await app.request.put(address, { data: coupons });
}
