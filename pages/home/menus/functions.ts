import { glyphs } from "#/assets/icons/glyphs";
import { eventNameObject } from "#/foundation/analytics/eventNames";
import type { Destination } from "#/foundation/navigation/routeParams";
import { FEATURE_NAME } from "#/foundation/settings/constants";
import { traitsOf } from "#/foundation/settings/countries";
import type { TextKey } from "#/foundation/text/I18n";

/** One row of the menu. */
export interface AppFunction {
  label: TextKey;
  glyph: string;
  /** The name by which the back end can switch the function off. */
  feature?: (typeof FEATURE_NAME)[keyof typeof FEATURE_NAME];
  event?: string;
  /** Without a page the function isn't available yet. */
  page?: Destination;
}

const onlineRepair: AppFunction = { label: "landing.more.E_Repair", glyph: glyphs.onlineRepair };
const fakeCheck: AppFunction = {
  label: "landing.more.anti_fake",
  glyph: glyphs.antiFake,
  page: { name: "antiFake" },
};
const repair: AppFunction = {
  label: "landing.more.i_want_repair",
  glyph: glyphs.repair,
  page: { name: "repair" },
};

export function functionsOf(country: string): AppFunction[] {
  const traits = traitsOf(country);
  return [
    {
      label: "landing.more.product_catalogue",
      glyph: glyphs.product,
      feature: FEATURE_NAME.productCatalogue,
      event: eventNameObject.product_category,
      page: { name: "productCatalogue" },
    },
    {
      label: "landing.more.follow_us",
      glyph: glyphs.followUs,
      feature: FEATURE_NAME.myBuddy,
      event: eventNameObject.my_buddy,
      page: { name: "myBuddy", params: { showBack: traits.leadsBackToMenu } },
    },
    {
      label: "landing.more.refferal",
      glyph: glyphs.referral,
      feature: FEATURE_NAME.myReferral,
      event: eventNameObject.my_buddy,
      page: { name: "myReferral" },
    },
    {
      label: "landing.more.hot_deals",
      glyph: glyphs.hotDeals,
      feature: FEATURE_NAME.hotDeal,
      event: eventNameObject.hot_deal,
      page: { name: "hotDeal" },
    },
    {
      label: "landing.more.Message",
      glyph: glyphs.mailUnread,
      feature: FEATURE_NAME.message,
      page: { name: "message" },
    },
    {
      label: "landing.more.gif_and_redeem",
      glyph: glyphs.gift,
      feature: FEATURE_NAME.giftList,
      page: { name: "GiftList" },
    },
    traits.repairsOnline
      ? {
          ...onlineRepair,
          feature: FEATURE_NAME.eRepair,
          page: { name: traits.repairsOwnTools ? "myTools" : "ERepairChooseTools" },
        }
      : onlineRepair,
    traits.offersToolsForYou
      ? {
          label: "bottomTabNavigator.points",
          glyph: glyphs.points,
          feature: FEATURE_NAME.point,
          page: { name: "Point" },
        }
      : {
          label: "landing.more.review_center",
          glyph: glyphs.review,
          feature: FEATURE_NAME.reviewCenter,
          page: { name: "reviewCenter" },
        },
    ...(traits.checksForFakes ? [fakeCheck] : []),
    ...(traits.offersRepairPage ? [repair] : []),
  ];
}
