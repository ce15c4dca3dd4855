import type { CouponOffer, CouponSeller, Member, MemberCoupon } from "../records";

const day = 24 * 3600 * 1000;

/** Valid for three months from now. */
export const couponOffer = (
  now: number,
  id: number,
  couponName: string,
  more: Partial<CouponOffer> = {},
): CouponOffer => ({
  id,
  couponName,
  couponDescription: "Free at a seller near you",
  couponDetail: `<h2>${couponName}</h2><p>Show the code to a seller who takes part. One for each member.</p>`,
  unlimitedTime: 0,
  couponValidityFromTime: now,
  couponValidityToTime: now + 90 * day,
  couponSingleParticipant: 1,
  ...more,
});

export const bitSet = (now: number): CouponOffer =>
  couponOffer(now, 901, "Bit set, 25 pieces", {
    couponImage: "/pictures/gifts/drill-bits.png",
  });

const conditions = `<h2>Ten per cent off your next saw</h2>
<p>Whoever has registered a tool this year gets the next one for less.</p>
<img src="/pictures/banners/points.jpg" alt="">
<h3>How it goes</h3>
<ul><li>Choose a circular saw or a jigsaw at a seller who takes part.</li><li>Show the code at the counter.</li><li>Keep the invoice: the warranty begins with it.</li></ul>
<h3>What it does not cover</h3>
${"<p>Blades, batteries, chargers and cases are sold at their usual price, as are tools that were already reduced.</p>".repeat(4)}
<p><a href="https://tavik.example/coupons">All conditions</a></p>`;

/** One member has many at the start, another the one that a message tells of. */
export function seedCoupons({ key, consumer }: Member, now: number): MemberCoupon[] {
  if (key === "amir")
    return [{ id: 7000, owner: consumer.openId, status: "0", couponDto: bitSet(now) }];
  if (key !== "zara") return [];
  const valid = [
    bitSet(now),
    couponOffer(now, 902, "Ten per cent off your next saw", { couponDetail: conditions }),
    couponOffer(now, 903, "Sharpening for life", { unlimitedTime: 1, couponValidityToTime: now }),
    couponOffer(now, 904, "Spring offer: a case for your tools", {
      couponValidityFromTime: now + 30 * day,
    }),
    ...Array.from({ length: 41 }, (_, at) =>
      couponOffer(now, 905, `Set of sanding sheets ${at + 1}`),
    ),
  ];
  const past = { couponValidityFromTime: now - 90 * day, couponValidityToTime: now - day };
  const states = [
    { status: "0" as const, offers: valid },
    { status: "1" as const, offers: [couponOffer(now, 906, "Drill bit, 8 mm")] },
    { status: "2" as const, offers: [couponOffer(now, 907, "Work gloves")] },
    {
      status: "3" as const,
      offers: [
        couponOffer(now, 908, "Tape measure", past),
        couponOffer(now, 909, "Carpenter's pencils", past),
      ],
    },
  ];
  return states
    .flatMap(({ status, offers }) => offers.map((couponDto) => ({ status, couponDto })))
    .map((coupon, at) => ({
      ...coupon,
      id: 7001 + at,
      owner: consumer.openId,
      ...(["1", "2"].includes(coupon.status) ? { redeemTime: now - 7 * day } : {}),
    }));
}

const cities = ["Klang", "Shah Alam", "George Town", "Johor Bahru"];

/** Many sellers redeem the bit set, and none the other coupons. */
export const seedCouponSellers = (): CouponSeller[] =>
  Array.from({ length: 120 }, (_, at) => ({
    couponId: 901,
    name: `${["Workshop", "Tool Corner", "Hardware House"][at % 3]} ${at + 1}`,
    address: at === 1 || at === 2 ? null : `${at + 1} Jalan Besar`,
    city: at === 2 ? null : cities[at % cities.length]!,
    province: at === 1 || at === 2 ? null : "Malaysia",
    fixedPhone: at % 5 === 4 ? "" : `03 5550 ${String(at + 1).padStart(4, "0")}`,
    sellerOnlineStore: at === 3 ? "null" : at % 4 === 0 ? `shop${at + 1}.example` : "",
  }));
