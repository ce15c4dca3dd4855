import { useEffect, useState } from "react";
import { Animated, ImageBackground, StyleSheet } from "react-native";

import pointCatalogue from "#/assets/images/pointCatalogue.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { motion } from "#/platform/motion";
import { scaleSizeW } from "#/platform/screen";

import { campaignApi, type CampaignDetailRow } from "../api/campaigns";
import { useReply } from "../api/useReply";
import { useAppNavigation } from "../navigation/useAppNavigation";
import { whenFocused } from "../navigation/whenFocused";
import { useAppSelector } from "../store/hooks";
import { I18n } from "../text/I18n";
import { Button } from "../widgets/button";
import { pointCampaignQuery } from "./hotDeals";

/**
 * A link from the product catalogue to the campaigns that give points; without any it takes no space. It is hidden
 * while products load, and then checks for campaigns again.
 */
export function PointCatalogue({ isHidden = false }: { isHidden?: boolean }) {
  const navigation = useAppNavigation();
  const member = useAppSelector(({ login }) => login.consumerInfo);
  const [rows, setRows] = useState<readonly CampaignDetailRow[]>();
  // At first it appears together with the products, so that it does not push them away from under a finger.
  const isWanted = !isHidden || !rows;
  useReply({
    about: member && isWanted ? pointCampaignQuery(member) : undefined,
    ask: async (query) => {
      const { dataList } = (await campaignApi.compaigns(query)).data;
      if (!dataList) throw new Error("The reply has no list of campaigns.");
      return dataList;
    },
    onReply: setRows,
    onReturn: "refresh",
    // Keep the campaigns that were loaded before.
    onFailure: (failure) => console.warn("[point catalogue]", failure),
  });
  const opacity = useFading(isHidden);
  if (!rows || rows.length === 0) return null;
  return (
    <Animated.View style={[{ opacity }, isHidden && styles.still]}>
      <PointCatalogueStrip
        onPress={whenFocused(navigation, () => navigation.navigate("hotDeal", { item: rows }))}
      />
    </Animated.View>
  );
}

/** Keeps its space while hidden, since it would flicker if that is only for a moment. */
function useFading(isHidden: boolean) {
  const [opacity] = useState(() => new Animated.Value(isHidden ? 0 : 1));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isHidden ? 0 : 1,
      delay: isHidden ? 200 : 0,
      duration: 150,
      useNativeDriver: motion.native,
    });
    fade.start();
    return () => fade.stop();
  }, [isHidden, opacity]);
  return opacity;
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
  still: { pointerEvents: "none" },
  title: { ...looks.label, ...looks.bold, paddingTop: 6, color: colors.onDark },
  button: { height: 44, paddingHorizontal: 0, backgroundColor: "transparent" },
  buttonText: looks.label,
});
