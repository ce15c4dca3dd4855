import type { Gift, GiftOrder, Member } from "../records";

const day = 24 * 3600 * 1000;
const everywhere = "MY SG TH ID PH VN CN TW HK IN ZA KE TN NG BR MA".split(" ");

export const giftTypes = [
  { id: 41, value: "Accessories" },
  { id: 42, value: "Clothing" },
  { id: 43, value: "Vouchers" },
];

type Row = [
  name: string,
  type: number,
  points: number,
  picture: string,
  stock: number,
  remark: string,
];

const rows: Row[] = [
  ["Drill bit set, 19 pieces", 41, 400, "drill-bits", 120, "High-speed steel, 1 to 10 mm."],
  ["Tool bag", 41, 900, "tool-bag", 40, "Room for two cordless tools and their chargers."],
  ["Work gloves", 42, 150, "gloves", 300, "Size L, touch-screen fingertips."],
  ["Softshell jacket", 42, 2400, "jacket", 8, "Wind- and waterproof."],
  ["Coffee voucher", 43, 100, "voucher", 0, "Sent by e-mail."],
  ["Tool voucher 50", 43, 250, "voucher", 0, "Sent by e-mail; paid with Ambril points."],
];

/** Only what is special about a gift; the rest gets defaults. */
const specials = (now: number): (Partial<Gift> & { name: string })[] => {
  const membershipDay = (end: number) => ({
    membershipDayStartTime: now - day,
    membershipDayEndTime: end,
    giftMembershipDayDetails: [
      { membershipLevel: 1, requiredPoints: 450 },
      { membershipLevel: 2, requiredPoints: 400 },
    ],
  });
  const refusing = (refusal: string, name: string) => ({ name, refusal, countries: ["SG"] });
  return [
    {
      name: "Cordless work light",
      points: 600,
      ...membershipDay(now + 30 * day),
      remark:
        "Lights a whole room for four hours. It stands, hangs and turns, takes every 18 V battery and tells when that runs low. The lens does not break when the light falls from a ladder. The battery and the charger are not included.",
      morePictures: ["drill-bits", "jacket", "gloves"].map(pictureOf),
    },
    { name: "Thermos flask", points: 500, ...membershipDay(now + 60_000) },
    {
      name: "Laser measure",
      points: undefined,
      typePrices: { 11: 1100, 12: 900, 13: 800 },
      totalQuantity: 5,
    },
    // Only professionals have a price for it.
    { name: "Site radio", points: undefined, typePrices: { 12: 1500 } },
    { name: "Cap", points: 80, totalQuantity: 10, consumedTimes: 10 },
    { name: "Sticker sheet", points: undefined, picture: undefined, remark: "" },
    { name: "Winter gloves", picture: pictureOf("gloves"), startTime: now + 10 * day },
    { name: "Summer hat", endTime: now - day },
    { name: "Dealer display", dimensionConsumer: 3 },
    refusing("GOE0201", "Spirit level"),
    refusing("GOE0202", "Tape measure"),
    refusing("GOE0203", "Chisel set"),
    refusing("GOE0204", "Saw blade"),
    refusing("GOE0304", "Tool belt"),
    refusing("GOE9999", "Knee pads"),
  ];
};

const pictureOf = (name: string) => `/pictures/gifts/${name}.png`;

export function seedGifts(now: number): Gift[] {
  const ordinary = rows.map(
    ([name, giftType, points, picture, totalQuantity, remark], at): Gift => ({
      id: 401 + at,
      name,
      remark,
      countries: everywhere,
      totalQuantity,
      consumedTimes: Math.round(totalQuantity / (at + 3)),
      giftTypeCategory: giftType === 43 ? 0 : 1,
      giftTypeSubCategory: name.startsWith("Tool voucher") ? 1 : 0,
      giftType,
      points,
      picture: pictureOf(picture),
      singleLimit: 5,
      unlimitedTime: 0,
      startTime: now - 30 * day,
      endTime: now + 60 * day,
      createDatetime: now - at * day,
    }),
  );
  const special = specials(now).map((gift, at): Gift => ({
    id: 421 + at,
    remark: "For work and for the way there.",
    countries: everywhere,
    totalQuantity: 50,
    consumedTimes: 0,
    giftTypeCategory: 1,
    giftTypeSubCategory: 0,
    giftType: 41,
    points: 100,
    picture: pictureOf(gift.name.toLowerCase().replaceAll(" ", "-")),
    singleLimit: 2,
    unlimitedTime: 1,
    createDatetime: now - (10 + at) * day,
    ...gift,
  }));
  return [...ordinary, ...special];
}

const forecasts = [
  "",
  "On Friday",
  "The parcel has left our store and waits at the depot of the carrier. Rain has closed the road to your town, so that it will be a few days late. The driver calls you on the morning before it comes; somebody has to be there who can sign for it.",
];

/** One member has orders in every state, including an unknown one, and with forecasts of every length. */
export const seedOrders = ({ key, consumer }: Member, now: number): GiftOrder[] =>
  key !== "suria"
    ? []
    : [10, 11, 13, 14, 15, 16, 17, 99].flatMap((status, at) =>
        forecasts.map((atr5, of): GiftOrder => ({
          owner: consumer.openId,
          name: `GO${80_000 + 3 * at + of}`,
          createDatetime: now - (3 * at + of) * 3600_000,
          status,
          quantity: 1 + of,
          amount: 150,
          giftType: 42,
          atr5,
          shippingUserName: consumer.name,
          shippingUserPhone: consumer.cellphone,
          shippingUserEmail: consumer.email,
          shippingAddress: "No. 8A, Jalan 13/6, 41000 Klang, Selangor",
          snapshot: {
            imageUrl: pictureOf("gloves"),
            name: "Work gloves",
            giftTypeCategory: 1,
            giftTypeSubCategory: 0,
          },
        })),
      );
