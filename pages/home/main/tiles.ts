import { glyphs } from "#/assets/icons/glyphs";
import { FEATURE_NAME } from "#/foundation/settings/constants";
import { traitsOf } from "#/foundation/settings/countries";

/** One area of the app on the home page; its feature is also the name of the route that it opens. */
const tiles = {
  myTools: {
    feature: FEATURE_NAME.myTools,
    glyph: glyphs.myTools,
    label: "bottomTabNavigator.tools",
  },
  coupon: { feature: FEATURE_NAME.coupon, glyph: glyphs.coupon, label: "home.index.coupon" },
  message: { feature: FEATURE_NAME.message, glyph: glyphs.messages, label: "home.index.message" },
  hotDeal: { feature: FEATURE_NAME.hotDeal, glyph: glyphs.deals, label: "home.index.hot_deals" },
  catalogue: {
    feature: FEATURE_NAME.productCatalogue,
    glyph: glyphs.catalogue,
    label: "home.index.product",
  },
  toolsForYou: {
    feature: FEATURE_NAME.toolsForYou,
    glyph: glyphs.toolsForYou,
    label: "toolsForYou.title",
  },
  reviews: {
    feature: FEATURE_NAME.reviewCenter,
    glyph: glyphs.reviewCentre,
    label: "reviewCenter.title",
  },
  brazilianReviews: {
    feature: FEATURE_NAME.reviewCenter,
    glyph: glyphs.review,
    label: "landing.more.review_center",
  },
  points: { feature: FEATURE_NAME.point, glyph: glyphs.points, label: "bottomTabNavigator.points" },
  wallet: { feature: FEATURE_NAME.wallet, glyph: glyphs.wallet, label: "wallet.title" },
  chinaWallet: { feature: FEATURE_NAME.chinaWallet, glyph: glyphs.wallet, label: "wallet.title" },
  gifts: {
    feature: FEATURE_NAME.giftList,
    glyph: glyphs.gift,
    label: "landing.more.gif_and_redeem",
  },
  referral: {
    feature: FEATURE_NAME.myReferral,
    glyph: glyphs.inviteFriends,
    label: "landing.more.refferal",
  },
} as const;

export type Tile = (typeof tiles)[keyof typeof tiles];

const { myTools, coupon, message, hotDeal, catalogue, toolsForYou } = tiles;
const { reviews, brazilianReviews, points, wallet, chinaWallet, gifts, referral } = tiles;

/** Three rows of three. */
export function tilesOf(country: string): readonly Tile[] {
  const { offersToolsForYou, paysFromWallet, paysByWeChat } = traitsOf(country);
  return [
    myTools,
    coupon,
    message,
    hotDeal,
    catalogue,
    ...(offersToolsForYou ? [toolsForYou, brazilianReviews] : [reviews, points]),
    paysFromWallet ? wallet : paysByWeChat ? chinaWallet : gifts,
    referral,
  ];
}
