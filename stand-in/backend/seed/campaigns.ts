import type { Banner, Campaign, Reward } from "../records";
import { bitSet, couponOffer } from "./coupons";

const day = 24 * 3600 * 1000;
const everywhere = "MY SG TH ID PH VN CN TW HK IN ZA KE TN NG BR MA".split(" ");

/** Countries that have hot deals of their own, which the tests of that page count. Vietnam has none. */
const withOwnDeals = ["VN", "NG", "TH"];
const mostCountries = everywhere.filter((country) => !withOwnDeals.includes(country));

const points = (reward: number, more: Partial<Reward> = {}): Reward => ({
  rewardType: "POINTS_REWARD",
  reward,
  excess: false,
  ...more,
});

export function seedCampaigns(now: number): Campaign[] {
  const running = {
    startTime: now - 30 * day,
    endTime: now + 60 * day,
    hot: 0 as const,
    products: [],
  };
  return [
    {
      ...running,
      id: 601,
      campaignName: "Welcome to Tradeloom",
      triggerEvent: "CONSUMER_REGISTERED",
      countries: everywhere,
      rewards: [points(50)],
    },
    {
      ...running,
      id: 602,
      campaignName: "Points for every tool",
      triggerEvent: "CONSUMER_REGISTER_PRODUCT",
      countries: mostCountries,
      hot: 1,
      rewards: [points(100)],
    },
    {
      ...running,
      id: 603,
      campaignName: "A longer warranty for your hammer",
      triggerEvent: "CONSUMER_REGISTER_PRODUCT",
      countries: mostCountries,
      hot: 1,
      products: ["3611J10024", "3611J20040"],
      rewards: [
        { rewardType: "EXTENDED_WARRANTY", reward: 6, grantStatus: "WAITING_FOR_APPROVAL" },
      ],
    },
    {
      ...running,
      id: 604,
      campaignName: "Cash for your invoice",
      triggerEvent: "CONSUMER_UPLOAD_INVOICE",
      countries: ["IN"],
      hot: 1,
      rewards: [
        {
          rewardType: "CASH_REWARD",
          reward: 75,
          rewardUint: "INR",
          grantStatus: "WAITING_FOR_APPROVAL",
        },
      ],
    },
    {
      ...running,
      id: 605,
      campaignName: "Points for your invoice",
      triggerEvent: "CONSUMER_UPLOAD_INVOICE",
      countries: everywhere.filter((country) => country !== "IN"),
      rewards: [points(50, { grantStatus: "WAITING_FOR_APPROVAL" })],
    },
    {
      ...running,
      id: 606,
      campaignName: "Grow with every tool",
      triggerEvent: "CONSUMER_REGISTER_PRODUCT",
      countries: ["CN"],
      rewards: [{ rewardType: "GROWTH_VALUE", reward: 20 }],
    },
    {
      ...running,
      id: 607,
      campaignName: "Bit set with a new drill",
      triggerEvent: "CONSUMER_REGISTER_PRODUCT",
      countries: ["BR", "MY"],
      hot: 1,
      products: ["3601JK7100", "3601JK7200"],
      rewards: [
        {
          rewardType: "COUPON_REWARD",
          reward: 1,
          couponDtoList: [bitSet(now)],
        },
      ],
    },
    {
      ...running,
      id: 608,
      campaignName: "Rate your tool",
      triggerEvent: "CONSUMER_COMMENTARY",
      countries: mostCountries,
      hot: 1,
      rewards: [points(10)],
    },
    {
      ...running,
      id: 609,
      campaignName: "Bring a friend",
      triggerEvent: "CONSUMER_REFERRAL_BY_CONSUMER",
      countries: everywhere,
      rewards: [],
      dimensionConsumer: 0,
      campaignDetails: [],
      dependCondition: 0,
      fixedPoints: 100,
      dimensionCash: 0,
    },
    {
      ...running,
      id: 610,
      campaignName: "Bring a friend with a tool",
      triggerEvent: "CONSUMER_REFERRAL_BY_CONSUMER",
      countries: ["CN", "IN", "MY"],
      rewards: [],
      dimensionConsumer: 0,
      campaignDetails: [],
      dependCondition: 1,
      fixedPoints: 200,
      dimensionCash: 3,
      fixedCash: 50,
      cashUnit: "INR",
      registrationType: "SCAN_CODE",
    },
    {
      ...running,
      id: 611,
      campaignName: "The right tool for the job",
      triggerEvent: "CONSUMER_COMPLETE_TOOLS_FOR_YOU_JOURNEY",
      countries: ["BR"],
      rewards: [],
      publishDatetime: now - 30 * day,
      unlimitedTime: 0,
      showToolsForYouPopup: 1,
      repeatToolsForYouPopup: 1,
      toolsForYouPopupFrequency: 2,
    },
    {
      ...running,
      id: 612,
      campaignName: "Points for a complete profile",
      triggerEvent: "CONSUMER_COMPLETE_PROFILE",
      countries: ["BR", "MY"],
      rewards: [points(30)],
    },
    {
      ...running,
      id: 620,
      campaignName: "Two drills, more points",
      triggerEvent: "CONSUMER_REGISTER_PRODUCT",
      countries: ["NG"],
      hot: 1,
      products: ["3601JK7100", "3601JK7200"],
      rewards: [points(1500), { rewardType: "EXTENDED_WARRANTY", reward: 6 }],
    },
    ...thaiDeals(now).map((deal) => ({
      ...running,
      hot: 1 as const,
      countries: ["TH"],
      ...deal,
    })),
  ];
}

type Deal = Pick<Campaign, "id" | "campaignName" | "triggerEvent" | "rewards"> & Partial<Campaign>;

/** One deal of every kind that the page has to handle. */
const thaiDeals = (now: number): Deal[] => [
  {
    id: 631,
    campaignName: "Drill week",
    triggerEvent: "CONSUMER_REGISTER_PRODUCT",
    products: ["3601JK7100"],
    rewards: [points(200)],
  },
  {
    id: 632,
    campaignName: "Drill week",
    triggerEvent: "CONSUMER_REGISTER_PRODUCT",
    products: ["3601JK7200"],
    rewards: [points(250)],
  },
  {
    id: 633,
    campaignName: "2027",
    triggerEvent: "CONSUMER_COMMENTARY_WITH_PICTURE",
    products: ["3611J10024"],
    rewards: [points(20)],
  },
  {
    id: 634,
    campaignName: "A thousand accessories",
    triggerEvent: "SELLER_REGISTER_PRODUCT_FOR_CONSUMER",
    moreProducts: Array.from({ length: 1000 }, (_, at) => ({
      name: `Drill bit ${(at + 10) / 10} mm`,
      segment: at % 2 ? "Drill bits for metal" : "Drill bits for wood",
      sku: `2608${String(at + 1).padStart(6, "0")}`,
      picture: "/pictures/tools/others/jigsaw.png",
    })),
    rewards: [points(5)],
  },
  {
    id: 635,
    campaignName: "Cash and coupons for every tool",
    triggerEvent: "CONSUMER_SELLER_REGISTER_PRODUCT",
    rewards: [
      { rewardType: "CASH_REWARD", reward: 1250, rewardUint: "THB" },
      {
        rewardType: "COUPON_REWARD",
        reward: 3,
        couponDtoList: [
          bitSet(now),
          couponOffer(now, 911, "Work gloves"),
          couponOffer(now, 912, "Safety glasses"),
        ],
      },
    ],
  },
  {
    id: 636,
    campaignName: "Try your luck",
    triggerEvent: "SELLER_UPLOAD_INVOICE_FOR_CONSUMER",
    products: ["3611J10024", "3611J20040"],
    rewards: [
      { rewardType: "CASH_REWARD", reward: 0, rewardUint: "THB" },
      { rewardType: "EXTENDED_WARRANTY", reward: 3 },
    ],
  },
  {
    id: 637,
    campaignName: "For dealers only",
    triggerEvent: "SUB_DEALER_SCAN",
    rewards: [points(10)],
  },
  {
    id: 638,
    campaignName: "Something new",
    triggerEvent: "CONSUMER_VISITED_FAIR",
    rewards: [points(40)],
  },
  {
    id: 639,
    campaignName: "Points for your invoice, for members",
    triggerEvent: "CONSUMER_UPLOAD_INVOICE",
    campaignCategory: "POINT_FOR_CONSUMER",
    rewards: [points(80)],
  },
];

/** The app's page gives such a text no margins: pictures go from edge to edge, and texts have their own. */
const bannerPage = (picture: string, title: string, text: string) =>
  `<img src="/pictures/banners/${picture}.jpg" alt=""><div style="padding: 0 2.5rem"><h2>${title}</h2><p>${text}</p></div>`;

export const seedBanners = (): Banner[] => [
  {
    countries: everywhere,
    adName: "Points for every tool",
    imgBlobId: "/pictures/banners/points.jpg",
    detailContent: bannerPage(
      "points",
      "Points for every tool",
      "Register a tool and earn 100 points.",
    ),
    linkedCampaign: 602,
  },
  {
    countries: everywhere,
    adName: "A longer warranty for your hammer",
    imgBlobId: "/pictures/banners/warranty.jpg",
    detailContent: bannerPage(
      "warranty",
      "Six months more",
      "Register your rotary hammer and upload the invoice.",
    ),
    linkedCampaign: 603,
  },
  {
    countries: everywhere.filter((country) => country !== "KE"),
    adName: "Bring a friend",
    imgBlobId: "/pictures/banners/friends.jpg",
    detailContent: bannerPage("friends", "Bring a friend", "You both win."),
    linkedCampaign: null,
  },
  {
    countries: ["TH"],
    adName: "Cash and coupons for every tool",
    imgBlobId: "/pictures/banners/points.jpg",
    detailContent: bannerPage(
      "points",
      "Cash and coupons",
      "Register a tool, or have your seller do it.",
    ),
    // Some banners refer to their campaign by a string.
    linkedCampaign: "635",
  },
];
