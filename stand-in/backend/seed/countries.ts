import type { Country, CustomParameter, SystemParameter } from "../records";

type Row = [
  code: string,
  name: string,
  diallingCode: string,
  currency: string,
  latitude: number,
  longitude: number,
  /** Empty if there is none. Mostly zeros, so that nobody's telephone rings. */
  hotline: string,
];

const rows: Row[] = [
  ["MY", "Malaysia", "+60", "RM", 3.1, 101.7, "1800 000 0101"],
  ["SG", "Singapore", "+65", "SGD", 1.35, 103.8, ""],
  ["TH", "Thailand", "+66", "THB", 13.7, 100.5, "1800 000 0102"],
  ["ID", "Indonesia", "+62", "IDR", -6.2, 106.8, "0800 000 0103"],
  ["PH", "Philippines", "+63", "PHP", 14.6, 121, "02 0000 0104"],
  ["VN", "Vietnam", "+84", "VND", 10.8, 106.7, "1800 0000"],
  ["CN", "China", "+86", "RMB", 31.2, 121.5, "400 000 0103"],
  ["TW", "Taiwan", "+886", "TWD", 25, 121.5, "0800 000 106"],
  ["HK", "Hong Kong", "+852", "HKD", 22.3, 114.2, "0000 0107"],
  ["IN", "India", "+91", "INR", 12.97, 77.6, "1800 000 0108"],
  ["ZA", "South Africa", "+27", "ZAR", -26.2, 28, ""],
  ["KE", "Kenya", "+254", "KES", -1.3, 36.8, "0800 000 109"],
  ["TN", "Tunisia", "+216", "TND", 36.8, 10.2, "00 000 110"],
  ["NG", "Nigeria", "+234", "NGN", 6.5, 3.4, "0800 000 0111"],
  ["BR", "Brazil", "+55", "BRL", -23.5, -46.6, "0800 000 0112"],
  ["MA", "Morocco", "+212", "MAD", 33.6, -7.6, "0500 000 113"],
];

const withoutServiceEmail = ["SG"];

const provinces: Readonly<Record<string, [string, string[]][]>> = {
  MY: [
    ["Selangor", ["Petaling Jaya", "Shah Alam", "Klang"]],
    ["Penang", ["George Town", "Butterworth"]],
    ["Johor", ["Johor Bahru", "Batu Pahat"]],
    // Names as long as they get, with the same beginning.
    [
      "Pahang",
      ["Kuantan", "Bandar Indera Mahkota Kuantan Utara", "Bandar Indera Mahkota Kuantan Selatan"],
    ],
  ],
  CN: [
    ["浙江省", ["杭州市", "宁波市", "温州市"]],
    ["上海市", ["上海市"]],
    ["广东省", ["广州市", "深圳市"]],
  ],
  IN: [
    ["Karnataka", ["Bengaluru", "Mysuru", "Mangaluru"]],
    ["Maharashtra", ["Mumbai", "Pune", "Nagpur"]],
    ["Tamil Nadu", ["Chennai", "Coimbatore"]],
  ],
  BR: [
    ["São Paulo", ["São Paulo", "Campinas", "Santos"]],
    ["Paraná", ["Curitiba", "Londrina"]],
    ["Bahia", ["Salvador", "Feira de Santana"]],
  ],
  TW: [
    ["台北市", ["信義區", "大安區"]],
    ["台中市", ["西屯區", "北屯區"]],
  ],
  HK: [
    ["香港島", ["中西區", "灣仔區"]],
    ["九龍", ["油尖旺區", "觀塘區"]],
    // A city without a list of districts.
    ["離島", []],
  ],
  KE: [
    ["Nairobi", ["Nairobi", "Embakasi"]],
    ["Mombasa", ["Mombasa", "Likoni"]],
  ],
  ZA: [
    ["Gauteng", ["Johannesburg", "Pretoria"]],
    ["Western Cape", ["Cape Town", "Stellenbosch"]],
  ],
};

export const seedCountries = (): Country[] =>
  rows.map(([code, name, diallingCode, currency, latitude, longitude, hotline]) => ({
    code,
    name,
    diallingCode,
    currency,
    position: [latitude, longitude],
    attributes: [
      // An old number still precedes the valid one.
      ...(hotline ? ["000", hotline] : []).map((value) => ({ code: "Hotline", value })),
      ...(withoutServiceEmail.includes(code)
        ? []
        : [{ code: "Service Email", value: `service.${code.toLowerCase()}@tavik.example` }]),
      { code: "Heavy Duty", value: "/pictures/documents/heavy-duty-terms.pdf" },
      { code: "Non-heavy Duty", value: `/site/warranty-terms?country=${code}` },
      { code: "Facebook Hyperlink", value: `/site/facebook?country=${code}` },
      { code: "Instagram", value: `/site/instagram?country=${code}` },
      { code: "Website", value: `/site/home?country=${code}` },
      ...(code === "BR" ? [{ code: "Dealer Locator", value: "/site/former-dealers" }] : []),
      { code: "Dealer Locator", value: `/site/dealers?country=${code}` },
      { code: "Authorized Service Centres", value: `/site/service-centres?country=${code}` },
    ],
    provinces: (provinces[code] ?? [[name, [name]]]).map(([province, cities]) => ({
      province,
      cities,
    })),
  }));

export const seedSystemParameters = (): SystemParameter[] => [
  {
    type: "SPECIAL_PARAMETER",
    code: "Enable Kit Registration",
    value: "1",
    description: "Register what comes in the same box",
    country: "",
  },
  ...["Construction", "Metalworking", "Woodworking", "Electrical installation", "Others"].map(
    (industry, at) => ({
      type: "INDUSTRY_PARAMETER",
      code: String(at + 1),
      value: industry,
      description: industry,
      country: "",
    }),
  ),
];

export const seedCustomParameters = (): CustomParameter[] => [
  { country: "KE", key: "CONSUMER_DISABLED_FEATURES_PRIVATE", value: "toolsForYou, GiftList" },
  { country: "KE", key: "CONSUMER_DISABLED_FEATURES_PROFESSIONAL", value: "toolsForYou" },
  { country: "TN", key: "CONSUMER_DISABLED_FEATURES", value: "Connectivity" },
];
