import type { Gift } from "../records";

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

export const seedGifts = (now: number): Gift[] =>
  rows.map(([name, giftType, price, picture, totalQuantity, remark], at) => ({
    id: 401 + at,
    name,
    remark,
    countries: everywhere,
    totalQuantity,
    consumedTimes: Math.round(totalQuantity / (at + 3)),
    giftTypeCategory: giftType === 43 ? 0 : 1,
    giftTypeSubCategory: name.startsWith("Tool voucher") ? 1 : 0,
    giftType,
    points: price,
    picture: `/pictures/gifts/${picture}.png`,
    singleLimit: 5,
    unlimitedTime: 0,
    startTime: now - 30 * day,
    endTime: now + 60 * day,
    createDatetime: now - at * day,
  }));
