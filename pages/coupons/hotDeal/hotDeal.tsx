import { FlatList, ImageBackground, StyleSheet, View } from "react-native";

import hotDealHeader from "#/assets/images/hotDealHeader.png";
import { colors } from "#/common/looks/colors";
import { looks, textSize } from "#/common/looks/text";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { withErrorBoundary } from "#/common/widgets/errorBoundary";
import { LiveRegion } from "#/common/widgets/liveRegion";
import { Text } from "#/common/widgets/text";
import { couponsOf, type HotDealGroup } from "#/foundation/campaigns/hotDeals";
import { useCampaignCoupons, useHotDeals } from "#/foundation/campaigns/useHotDeals";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { NoRows } from "#/foundation/widgets/noRows";
import { SearchLink } from "#/foundation/widgets/searchBar";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

import { CampaignCard } from "./campaignCard";
import { CampaignRewards } from "./campaignRewards";

/** The campaigns that run in the member's country. */
export function HotDeal() {
  const navigation = useAppNavigation();
  const deals = useHotDeals(useRouteParams<"hotDeal">()?.item);
  const { reply: campaigns = [], isWaiting, failure } = deals;
  const { reply: coupons = [] } = useCampaignCoupons();
  const [first] = campaigns;
  const open = (item: HotDealGroup) => {
    const couponItem = couponsOf(coupons, item.compaignId);
    // Ignore the second tap of a double tap: the campaign is open already.
    if (navigation.isFocused()) navigation.navigate("hotDealDetail", { item, couponItem });
  };
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("hotDeals.title")} />
      <ImageBackground source={hotDealHeader} resizeMode="cover" style={styles.header}>
        <AdjustLabel text={I18n.t("hotdeal.title")} style={styles.title} />
        <Text style={styles.subtitle}>{I18n.t("hotdeal.subTitle1")}</Text>
      </ImageBackground>
      <SearchLink
        text={I18n.t("hotDeals.search_placeholder")}
        onPress={() => deals.whenKnown((item) => navigation.navigate("hotDealSearch", { item }))}
      />
      <View style={styles.body}>
        {first && campaigns.length === 1 ? (
          <CampaignRewards campaign={first} coupons={couponsOf(coupons, first.compaignId)} />
        ) : (
          <FlatList
            data={campaigns}
            keyExtractor={({ name }) => name}
            contentContainerStyle={styles.cards}
            ListEmptyComponent={
              <LiveRegion
                text={isWaiting || failure ? undefined : I18n.t("registration.no_result")}
              >
                {!isWaiting && <NoRows failure={failure} onRetry={deals.askAgain} />}
              </LiveRegion>
            }
            renderItem={withErrorBoundary(({ item }) => (
              <CampaignCard campaign={item} onPress={() => open(item)} />
            ))}
          />
        )}
        {isWaiting && <Loading />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    width: scaleSizeW(375),
    height: scaleSizeH(130),
    justifyContent: "center",
    paddingLeft: 16,
    paddingRight: scaleSizeW(150),
  },
  title: { ...looks.bold, fontSize: textSize(35), color: colors.onDark },
  subtitle: { ...looks.hint, color: colors.onDark },
  body: { flex: 1 },
  cards: { gap: 12, padding: 16 },
});
