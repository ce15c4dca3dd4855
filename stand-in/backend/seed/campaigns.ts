import type { Banner, Campaign, Reward } from "../records";

const day = 24 * 3600 * 1000;
const everywhere = "MY SG TH ID PH VN CN TW HK IN ZA KE TN NG BR MA".split(" ");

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
      countries: everywhere,
      hot: 1,
      rewards: [points(100)],
    },
    {
      ...running,
      id: 603,
      campaignName: "A longer warranty for your hammer",
      triggerEvent: "CONSUMER_REGISTER_PRODUCT",
      countries: everywhere,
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
          couponDtoList: [
            {
              id: 901,
              couponName: "Bit set, 25 pieces",
              couponDescription: "Free at a seller near you",
              couponValidityFromTime: now,
              couponValidityToTime: now + 90 * day,
              couponSingleParticipant: 1,
            },
          ],
        },
      ],
    },
    {
      ...running,
      id: 608,
      campaignName: "Rate your tool",
      triggerEvent: "CONSUMER_COMMENTARY",
      countries: everywhere,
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
  ];
}

export const seedBanners = (): Banner[] => [
  {
    countries: everywhere,
    adName: "Points for every tool",
    imgBlobId: "/pictures/banners/points.jpg",
    detailContent: "<h2>Points for every tool</h2><p>Register a tool and earn 100 points.</p>",
    linkedCampaign: 602,
  },
  {
    countries: everywhere,
    adName: "A longer warranty for your hammer",
    imgBlobId: "/pictures/banners/warranty.jpg",
    detailContent:
      "<h2>Six months more</h2><p>Register your rotary hammer and upload the invoice.</p>",
    linkedCampaign: 603,
  },
  {
    countries: everywhere.filter((country) => country !== "KE"),
    adName: "Bring a friend",
    imgBlobId: "/pictures/banners/friends.jpg",
    detailContent: "<h2>Bring a friend</h2><p>You both win.</p>",
    linkedCampaign: null,
  },
];
