import type { FullServiceOrder, OwnedTool, RepairStatus } from "../records";
import { seedRatings } from "./reviews";

const combiDrill = "3601JK7100";
const drillDriver = "3601JK7200";
const strongDrill = "3601JK1150";
const rotaryHammer = "3611J10024";
const heavyHammer = "3611J20040";
const demolitionHammer = "3611C35000";
const grinder = "3601JH6E15";
const wrench = "3601JJ2200";
const charger = "2607226J01";

const invoice = "/pictures/documents/invoice.png";
const pdfInvoice = "/pictures/documents/invoice.pdf";

const day = 24 * 3600 * 1000;

type Row = [
  owner: string,
  model: string,
  serialNum: string,
  daysSincePurchase: number,
  more?: Partial<OwnedTool>,
];

const rows: Row[] = [
  ["quillon-101", combiDrill, "305000101", 200, { receiptImage: invoice }],
  ["quillon-101", grinder, "305000102", 60],
  ["quillon-101", rotaryHammer, "305000103", 900, { receiptImage: invoice }],
  ["quillon-102", combiDrill, "305000104", 90, { receiptImage: invoice }],
  ["quillon-102", heavyHammer, "305000105", 30, { receiptImage: invoice }],
  ["quillon-102", wrench, "305000106", 10],
  ["quillon-103", drillDriver, "305000107", 45, { receiptImage: invoice }],
  ["quillon-104", demolitionHammer, "305000108", 120, { receiptImage: invoice }],
  ["quillon-105", drillDriver, "305000109", 15],
  ["quillon-106", strongDrill, "305000110", 75, { receiptImage: invoice }],
  ["quillon-106", grinder, "401000005", 20],
  ["quillon-107", grinder, "305000112", 33, { receiptImage: invoice }],
  ["quillon-109", combiDrill, "305000113", 50, { receiptImage: invoice }],
  ["quillon-109", rotaryHammer, "305000114", 50, { receiptImage: invoice }],
];

/** Vikram's workshop has a tool for every state that the app can show. */
function workshop(now: number): Row[] {
  const repair = (...steps: [daysAgo: number, status: string][]): RepairStatus[] =>
    steps.map(([daysAgo, StatusText]) => ({ StatusDate: now - daysAgo * day, StatusText }));
  const endsTomorrow = new Date(now + day);
  endsTomorrow.setFullYear(endsTomorrow.getFullYear() - 3);
  const review = { id: 8001, stars: 5, comments: "Strong and light.", imgs: [], likedBy: [] };

  const owner = "quillon-151";
  return [
    [owner, combiDrill, "306000101", 200, { receiptImage: invoice }],
    [owner, heavyHammer, "306000102", 100, { receiptImage: pdfInvoice }],
    [
      owner,
      grinder,
      "306000103",
      400,
      {
        receiptImage: `${invoice},${pdfInvoice}`,
        repair: {
          id: 6103,
          orderId: "RO-27-00103",
          history: repair(
            [9, "SUBMITTED"],
            [8, "ORDER_CREATED"],
            [7, "ORDER_CREATED"],
            [6, "ESTIMATE_SENT"],
            [4, "REMINDER_OF_ESTIMATE_SENT"],
            [2, "IN_PROGRESS"],
          ),
        },
      },
    ],
    [
      owner,
      rotaryHammer,
      "306000104",
      800,
      {
        receiptImage: `${pdfInvoice}?copy=1&page=1`,
        ratings: [{ ...review, date: now - 700 * day }],
        finishedRepairs: [
          repair([500, "SUBMITTED"], [498, "ORDER_CREATED"], [490, "REPAIR_CANCELLED"]),
          repair(
            [300, "SUBMITTED"],
            [299, "ORDER_CREATED"],
            [296, "IN_PROGRESS"],
            [292, "REPAIR_DONE"],
            [290, "DELIVERY_SHIPPED"],
          ),
        ],
      },
    ],
    [owner, drillDriver, "306000105", 30, { isSpecialRequest: true, fromSeller: "" }],
    [owner, charger, "306000106", 60, { isSpecialRequest: true }],
    [
      owner,
      wrench,
      "306000107",
      0,
      { purchaseDate: endsTomorrow.getTime(), receiptImage: `${invoice},${invoice}` },
    ],
    [owner, demolitionHammer, "306000108", 1500, { receiptImage: invoice }],
    [
      owner,
      "TS-1200",
      "KB-4471",
      250,
      {
        otherBrand: {
          brand: "Korbach",
          name: "Table Saw TS 1200",
          note: "",
          toolImage: "/pictures/tools/others/table-saw.png",
        },
      },
    ],
  ];
}

/** Sunita rents out tools, and has bought a few every week. */
function rentalShop(): Row[] {
  const models = [combiDrill, drillDriver, rotaryHammer, grinder, wrench, strongDrill, heavyHammer];
  return Array.from({ length: 300 }, (_, at) => [
    "quillon-152",
    models[at % models.length]!,
    String(307000001 + at),
    at * 4,
    at % 3 ? { receiptImage: invoice } : {},
  ]);
}

const indonesianTools: Row[] = [
  ["quillon-153", combiDrill, "308000101", 150, { receiptImage: invoice }],
  ["quillon-153", demolitionHammer, "308000102", 20],
];

/**
 * Five firms have reviewed five combi drills each, and one of them twenty more tools. All have two tools left to
 * review.
 */
function reviewedTools(now: number): Row[] {
  const firms = ["quillon-191", "quillon-192", "quillon-193", "quillon-194", "quillon-195"];
  const models = [drillDriver, rotaryHammer, grinder, wrench];
  const reviewed = [
    ...firms.flatMap((owner) => Array.from({ length: 5 }, () => [owner, combiDrill] as const)),
    ...Array.from({ length: 20 }, (_, at) => ["quillon-192", models[at % 4]!] as const),
  ];
  return [
    ...reviewed.map(([owner, model], at): Row => {
      const ratings = seedRatings(at, now);
      return [owner, model, String(309000001 + at), 400 - at, { receiptImage: invoice, ratings }];
    }),
    ...firms.flatMap((owner, at): Row[] => [
      [owner, strongDrill, String(309000101 + at), 12, { receiptImage: invoice }],
      [owner, heavyHammer, String(309000201 + at), 12, { receiptImage: invoice }],
    ]),
  ];
}

export const seedOwnedTools = (now: number): OwnedTool[] =>
  [...rows, ...workshop(now), ...rentalShop(), ...indonesianTools, ...reviewedTools(now)].map(
    ([owner, baretoolNum, serialNum, daysSincePurchase, more], at) => ({
      id: 5001 + at,
      owner,
      baretoolNum,
      serialNum,
      purchaseDate: now - daysSincePurchase * day,
      registeredAt: now - (daysSincePurchase - 1) * day,
      fromSeller: "Toolhouse",
      receiptImage: "",
      rewards: [],
      ratings: [],
      ...more,
    }),
  );

export const seedFullServiceOrders = (): FullServiceOrder[] => [
  {
    id: 7001,
    orderId: "FS-2026-0417",
    baretoolNum: heavyHammer,
    serialNum: "401000004",
    purchaseDate: "2026-12-01",
    agreementId: 7101,
    acceptedBy: [],
  },
  {
    id: 7002,
    orderId: "FS-2026-0302",
    baretoolNum: heavyHammer,
    serialNum: "306000102",
    purchaseDate: "2026-09-23",
    agreementId: 7102,
    acceptedBy: ["quillon-151"],
  },
];
