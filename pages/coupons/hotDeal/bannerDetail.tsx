import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { useHotDeals } from "#/foundation/campaigns/useHotDeals";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Button } from "#/foundation/widgets/button";
import { ServerPage } from "#/foundation/widgets/serverPage";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { bannerPage } from "./bannerPage";

/** The page behind a banner, and the way on to the campaign that it advertises. */
export function BannerDetail() {
  const params = useRouteParams<"bannerDetail">();
  const banners = useAppSelector(({ banner }) => banner.bannerList);
  const banner =
    "content" in params
      ? params.content
      : banners.find(({ linkedCampaign }) => linkedCampaign === params.compaignId);
  if (!banner?.detailContent) return <Frame />;
  const leadsToCampaign = "content" in params && Boolean(banner.linkedCampaign);
  return (
    <Frame>
      <ServerPage runsScripts html={bannerPage(banner.detailContent)} style={styles.page} />
      {/* No link for members who have come from the campaign: they can go back to it. */}
      {leadsToCampaign && <CampaignLink campaignId={banner.linkedCampaign} />}
    </Frame>
  );
}

const Frame = ({ children }: { children?: ReactNode }) => (
  <View style={globalStyleSheet.container}>
    <TavikHeaderWithLogo />
    <TavikTitle title={I18n.t("landing.home.banner_detail")} />
    {children}
  </View>
);

/** Draws nothing unless the campaign is running. */
function CampaignLink({ campaignId }: { campaignId?: number | string | null }) {
  const navigation = useAppNavigation();
  const { reply: campaigns = [] } = useHotDeals();
  // Ids come as numbers or as texts.
  const item = campaigns.find(({ compaignId }) => String(compaignId) === String(campaignId));
  if (!item || campaignId === undefined || campaignId === null) return null;
  const open = () => navigation.navigate("hotDealDetail", { id: campaignId, item });
  return (
    <View style={globalStyleSheet.foot}>
      <Button text={I18n.t("landing.home.check_more")} onPress={open} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
