import { ImageBackground, StyleSheet } from "react-native";

import pointCatalogue from "#/assets/images/pointCatalogue.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";

import { campaignApi } from "../api/campaigns";
import { useReply } from "../api/useReply";
import { useAppNavigation } from "../navigation/useAppNavigation";
import { useAppSelector } from "../store/hooks";
import { I18n } from "../text/I18n";
import { Button } from "../widgets/button";
import { pointCampaignQuery } from "./hotDeals";

/** A link from the product catalogue to the campaigns that give points; without any it takes no space. */
export function PointCatalogue() {
  const navigation = useAppNavigation();
  const member = useAppSelector(({ login }) => login.consumerInfo);
  const { reply: rows = [] } = useReply({
    about: member ? pointCampaignQuery(member) : undefined,
    ask: async (query) => {
      const { dataList } = (await campaignApi.compaigns(query)).data;
      if (!dataList) throw new Error("The reply has no list of campaigns.");
      return dataList;
    },
    onReturn: "refresh",
    onFailure: (failure) => console.warn("[point catalogue]", failure),
  });
  if (rows.length === 0) return null;
  return <PointCatalogueStrip onPress={() => navigation.navigate("hotDeal", { item: rows })} />;
}

export const PointCatalogueStrip = ({ onPress }: { onPress: () => void }) => (
  <ImageBackground source={pointCatalogue} resizeMode="stretch" style={styles.strip}>
    <Text style={styles.title}>{I18n.t("productCatalogue.point_catalogue")}</Text>
    <Button
      text={I18n.t("productCatalogue.click_here")}
      style={styles.button}
      textStyle={styles.buttonText}
      onPress={onPress}
    />
  </ImageBackground>
);

const styles = StyleSheet.create({
  strip: {
    width: scaleSizeW(375),
    height: 71,
    paddingHorizontal: 16,
    alignItems: "flex-end",
    justifyContent: "space-between",
  },
  title: { ...looks.label, ...looks.bold, paddingTop: 6, color: colors.onDark },
  button: { height: 44, paddingHorizontal: 0, backgroundColor: "transparent" },
  buttonText: looks.label,
});
