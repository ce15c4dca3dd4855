import { ActivityIndicator, FlatList, ImageBackground, StyleSheet, View } from "react-native";

import { hotDealHeader } from "../../../assets/images";
import { colors } from "../../../common/looks/colors";
import { looks, textSize } from "../../../common/looks/text";
import { AdjustLabel } from "../../../common/widgets/adjustLabel";
import { Text } from "../../../common/widgets/text";
import { campaignApi } from "../../../foundation/api/campaigns";
import { useReply } from "../../../foundation/api/useReply";
import {
  couponsOf,
  hotCampaignQuery,
  type HotDealGroup,
  hotDealsOf,
} from "../../../foundation/campaigns/hotDeals";
import { useAppNavigation, useRouteParams } from "../../../foundation/navigation/useAppNavigation";
import { useAppSelector } from "../../../foundation/store/hooks";
import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { I18n } from "../../../foundation/text/I18n";
import { Loading } from "../../../foundation/widgets/loading";
import { SearchLink } from "../../../foundation/widgets/searchBar";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
import { scaleSizeH, scaleSizeW } from "../../../platform/screen";
import { CampaignCard } from "./campaignCard";
import { CampaignRewards } from "./campaignRewards";

/** The campaigns that run in the member's country. */
export function HotDeal() {
  const navigation = useAppNavigation();
  const { campaigns, coupons, isLoading, isAwaited } = useHotDeals();
  const [first] = campaigns;
  const open = (item: HotDealGroup) => {
    const couponItem = couponsOf(coupons, item.compaignId);
    // Of two quick presses the second finds the list covered.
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
        onPress={() => navigation.navigate("hotDealSearch", { item: campaigns })}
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
              isAwaited ? <ActivityIndicator size="large" color={colors.primary} /> : null
            }
            renderItem={({ item }) => <CampaignCard campaign={item} onPress={() => open(item)} />}
          />
        )}
      </View>
      {isLoading && <Loading />}
    </View>
  );
}

function useHotDeals() {
  const params = useRouteParams<"hotDeal">();
  const member = useAppSelector(({ login }) => login.consumerInfo);
  const query = member ? hotCampaignQuery(member) : undefined;
  const coupons = useReply({
    about: query,
    ask: async (about) => (await campaignApi.compaignCoupons(about)).data.data ?? [],
    isSilent: true,
  });
  const campaigns = useReply({
    about: query,
    ask: async (about) => {
      const { dataList } = (await campaignApi.compaigns(about)).data;
      return hotDealsOf(params?.item ?? dataList ?? []);
    },
    // What campaigns give may have changed along with them.
    onReply: coupons.askAgain,
    isSilent: true,
  });
  return {
    campaigns: campaigns.reply ?? [],
    coupons: coupons.reply ?? [],
    // Whichever comes first lets the member go on.
    isLoading: campaigns.isWaiting && coupons.isWaiting,
    /** The campaigns are still to come, and hold nobody up. */
    isAwaited: campaigns.isWaiting && !coupons.isWaiting,
  };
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
