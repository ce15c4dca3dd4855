import type { Seller, ToolModel } from "../records";

type Row = Pick<ToolModel, "baretoolNum" | "name" | "segment" | "price" | "technicalData"> &
  Partial<ToolModel> & { picture: string };

const battery = "1607A35M41";
const charger = "2607226J01";

const rows: Row[] = [
  {
    baretoolNum: "3601JK7100",
    name: "Combi Drill CMB 18V-90 C",
    segment: "Cordless drills",
    picture: "tools/numbra4/cmb18v90c.png",
    price: 299,
    kit: [battery, charger],
    videos: ["How to change a drill bit"],
    features: [
      {
        imgUrl: "/pictures/gifts/drill-bits.png",
        firstText: "Bits without a key",
        secondText: "The chuck of metal holds every bit up to 13 mm, and you tighten it by hand.",
      },
      {
        imgUrl: "/pictures/tools/others/vacuum.png",
        firstText: "Drill without dust",
        secondText:
          "With an adapter on the wall and a vacuum behind it, no dust reaches your eyes, your lungs or the floor. The vacuum starts and stops together with the tool.",
        hyperLink: "featureView",
        featureType: "dustFreeSystem",
        ebookName: "Dust",
      },
      {
        imgUrl: "/pictures/tools/others/battery.png",
        firstText: "One battery for all",
        secondText: "It fits every tool with 18 V.",
        hyperLink: "batteryGuide",
        ebookName: "Batteries",
      },
    ],
    technicalData: [
      ["Torque, hard", "64 Nm"],
      ["Speed, gear 2", "0 - 2,100 rpm"],
      ["Chuck", "13 mm"],
      ["Weight without battery", "1.1 kg"],
    ],
  },
  {
    baretoolNum: "3601JK7200",
    name: "Drill Driver DRV 18V-90 C",
    segment: "Cordless drills",
    picture: "tools/numbra4/drv18v90c.png",
    price: 269,
    technicalData: [
      ["Torque, hard", "64 Nm"],
      ["Chuck", "13 mm"],
      ["Weight without battery", "1.0 kg"],
    ],
  },
  {
    baretoolNum: "3601JK1150",
    name: "Combi Drill CMB 18V-150 C",
    segment: "Cordless drills",
    picture: "tools/halvek4/cmb18v150c.png",
    price: 459,
    technicalData: [
      ["Torque, hard", "150 Nm"],
      ["Chuck", "13 mm"],
      ["Weight without battery", "1.9 kg"],
    ],
  },
  {
    baretoolNum: "3611J10024",
    name: "Rotary Hammer RTH 18V-24 C",
    segment: "Rotary hammers",
    picture: "tools/dalmet/rth18v24c.png",
    price: 389,
    videos: ["Drill into concrete without dust", "When to switch the impact off"],
    technicalData: [
      ["Impact energy", "2.4 J"],
      ["Drilling diameter in concrete", "24 mm"],
      ["Weight without battery", "2.6 kg"],
    ],
  },
  {
    baretoolNum: "3611J20040",
    name: "Rotary Hammer RTH 18V-40 C",
    segment: "Rotary hammers",
    picture: "tools/rth18V40C/rth18v40c.png",
    price: 899,
    isHeavyDuty: true,
    technicalData: [
      ["Impact energy", "9.0 J"],
      ["Drilling diameter in concrete", "40 mm"],
      ["Weight without battery", "5.8 kg"],
    ],
  },
  {
    baretoolNum: "3611C35000",
    name: "Demolition Hammer DMH 16",
    segment: "Demolition hammers",
    picture: "tools/selvane/dmh.png",
    price: 1490,
    isHeavyDuty: true,
    technicalData: [
      ["Impact energy", "41 J"],
      ["Rated power", "1,750 W"],
      ["Weight", "16.5 kg"],
    ],
  },
  {
    baretoolNum: "3601JH6E15",
    name: "Angle Grinder ANX 18V-15 SC",
    segment: "Grinders",
    picture: "tools/gravlo/anx18v15sc.png",
    price: 319,
    technicalData: [
      ["Disc", "125 mm"],
      ["Speed", "4,500 - 9,800 rpm"],
      ["Weight without battery", "1.8 kg"],
    ],
  },
  {
    baretoolNum: "3601JJ2200",
    name: "Impact Wrench QTA 18V-200 T",
    segment: "Impact tools",
    picture: "tools/zandorPlus/qta18v200t.png",
    price: 349,
    technicalData: [
      ["Torque", "200 Nm"],
      ["Drive", "1/2 inch"],
      ["Weight without battery", "1.2 kg"],
    ],
  },
  {
    baretoolNum: "3601JL8B10",
    name: "Laser Measure LMR 50",
    segment: "Measuring tools",
    picture: "tools/others/laser-measure.png",
    price: 99,
    countries: ["BR"],
    technicalData: [["Range", "50 m"]],
  },
  {
    baretoolNum: "3601J58100",
    name: "Jigsaw JGS 12V-70",
    segment: "Saws",
    picture: "tools/others/jigsaw.png",
    price: 159,
    withdrawn: true,
    technicalData: [["Cutting depth in wood", "70 mm"]],
  },
  {
    baretoolNum: battery,
    name: "Battery 18V 5.0 Ah",
    segment: "BATTERY",
    kind: "battery",
    picture: "tools/others/battery.png",
    price: 119,
    technicalData: [["Capacity", "5.0 Ah"]],
  },
  {
    baretoolNum: charger,
    name: "Charger 18V-40",
    segment: "CHARGER",
    kind: "charger",
    picture: "tools/others/charger.png",
    price: 59,
    technicalData: [["Charging current", "4 A"]],
  },
  {
    baretoolNum: "3601JV1000",
    name: "Vacuum VCX 18V-10 L",
    segment: "Dust extraction",
    picture: "tools/others/vacuum.png",
    price: 289,
    technicalData: [
      ["Container", "10 l"],
      ["Air flow", "24 l/s"],
    ],
  },
  {
    baretoolNum: "1600A0D100",
    name: "Dust Adapter DAX 16",
    segment: "Dust extraction",
    picture: "tools/others/dust-adapter.png",
    price: 39,
    technicalData: [["Diameter of the bit", "up to 16 mm"]],
  },
  {
    baretoolNum: "2608577100",
    name: "Drill Bit Set DBS 25",
    segment: "drill bits",
    picture: "gifts/drill-bits.png",
    price: 0,
    technicalData: [["Pieces", "25"]],
  },
  {
    baretoolNum: "3601JB7000",
    name: "Router RTR 18V-8",
    segment: "Woodworking",
    picture: "tools/others/router.png",
    price: 279,
    countries: ["BR"],
    technicalData: [["Collet", "8 mm"]],
  },
  {
    baretoolNum: "3601JA0300",
    name: "Planer PLN 18V-82",
    segment: "Woodworking",
    picture: "tools/others/planer.png",
    price: 259,
    countries: ["BR"],
    technicalData: [["Width", "82 mm"]],
  },
  {
    baretoolNum: "3601JD0200",
    name: "Sander SDR 18V-125",
    segment: "Woodworking",
    picture: "tools/others/sander.png",
    price: 199,
    countries: ["BR"],
    technicalData: [["Disc", "125 mm"]],
  },
  {
    baretoolNum: "3601JA6500",
    name: "Heat Gun HTG 18V-500",
    segment: "Heat and light",
    picture: "tools/others/heat-gun.png",
    price: 149,
    countries: ["BR"],
    technicalData: [["Temperature", "300 - 500 °C"]],
  },
  {
    baretoolNum: "3601JL3000",
    name: "Site Light SLT 18V-3000",
    segment: "Heat and light",
    picture: "tools/others/site-light.png",
    price: 129,
    countries: ["BR"],
    technicalData: [["Brightness", "3,000 lm"]],
  },
];

export const seedTools = (): ToolModel[] =>
  rows.map((row, at) => ({
    kind: "tool",
    sku: `06019K${String(7100 + at)}`,
    gtin: `40599525${String(100000 + at)}`,
    isHeavyDuty: false,
    madeIn: at % 2 ? "China" : "Malaysia",
    included: ["Tool", "Operating instructions"],
    ...row,
    picture: `/pictures/${row.picture}`,
  }));

const combiDrill = "3601JK7100";
const rotaryHammer = "3611J10024";

/** Tool codes: model number, serial number, plant, scramble. */
const toolCode = (baretoolNum: string, serial: string) => `${baretoolNum}${serial}MYPx7Kq`;
const toolMatrix = (baretoolNum: string, serial: string) => `8010${baretoolNum}8011${serial}`;

/** Codes for somebody without tools to hold before the camera, each for another path through the app. */
export const testCodes: {
  title: string;
  note: string;
  kind: "qr" | "dataMatrix" | "nameplate";
  text: string;
}[] = [
  {
    title: "Combi drill",
    note: "Free; its battery and charger can be registered with it",
    kind: "qr",
    text: toolCode(combiDrill, "401000001"),
  },
  {
    title: "Rotary hammer",
    note: "Free; a small code as on the nameplate",
    kind: "dataMatrix",
    text: toolMatrix(rotaryHammer, "401000002"),
  },
  {
    title: "Drill driver",
    note: "Free; for a second tool on the same purchase",
    kind: "qr",
    text: toolCode("3601JK7200", "401000003"),
  },
  {
    title: "Rotary hammer with full service",
    note: "Sold with full service in China, India and Malaysia",
    kind: "qr",
    text: toolCode("3611J20040", "401000004"),
  },
  {
    title: "Angle grinder with an owner",
    note: "Somebody else has registered it",
    kind: "qr",
    text: toolCode("3601JH6E15", "401000005"),
  },
  {
    title: "Jigsaw",
    note: "No longer registered",
    kind: "qr",
    text: toolCode("3601J58100", "401000006"),
  },
  {
    title: "Laser measure",
    note: "Sold in Brazil only",
    kind: "qr",
    text: toolCode("3601JL8B10", "401000007"),
  },
  {
    title: "Box of a combi drill",
    note: "Shows what is inside",
    kind: "qr",
    text: `06019K7100${toolCode(combiDrill, "401000008")}`,
  },
  {
    title: "Box of an impact wrench",
    note: "The small code on the box",
    kind: "dataMatrix",
    text: "0140599525100007112605142140100000924001M",
  },
  {
    title: "Nameplate of an impact wrench",
    note: "For the text recognition",
    kind: "nameplate",
    text: "3 601 JJ2 200\n401000010\n05/2026",
  },
  {
    title: "Nameplate of a battery",
    note: "For the text recognition",
    kind: "nameplate",
    text: "1 607 A35 M41\nTBA1 - 401000011\n03/2026",
  },
  {
    title: "A code that is no tool's",
    note: "Ends on the error page",
    kind: "qr",
    text: "https://www.example.com/menu",
  },
];

const sellers: [country: string, name: string, city: string, state: string][] = [
  ["MY", "Toolhouse Shah Alam", "Shah Alam", "Selangor"],
  ["MY", "Perkakasan Jaya", "George Town", "Penang"],
  ["MY", "KL Power Tools", "", "Selangor"],
  ["IN", "Toolhouse Bengaluru", "Bengaluru", "Karnataka"],
  ["IN", "Sharma Hardware", "Pune", "Maharashtra"],
  ["CN", "杭州五金工具行", "杭州市", "浙江省"],
  ["CN", "上海电动工具中心", "上海市", "上海市"],
  ["BR", "Casa das Ferramentas", "Curitiba", "Paraná"],
  ["BR", "Ferragens O'Neill", "Santos", "São Paulo"],
  ["TW", "台北工具專賣店", "信義區", "台北市"],
  ["SG", "Toolhouse Ubi", "Singapore", "Singapore"],
  ["KE", "Nairobi Tool Centre", "Nairobi", "Nairobi"],
  ["ZA", "Gauteng Tool Traders", "Johannesburg", "Gauteng"],
];

export const seedSellers = (): Seller[] =>
  sellers.map(([country, name, city, state], at) => ({
    id: 3001 + at,
    type: "DEALER",
    country,
    name,
    code: `D${3001 + at}`,
    phoneNumber: `55500${3001 + at}`,
    businessRegistration: `${201900 + at}-T`,
    address: `${12 + at} Market Street`,
    city,
    state,
  }));
