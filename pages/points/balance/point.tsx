import { useEffect } from "react";
import { Image, ImageBackground, Pressable, ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import ambril from "#/assets/images/ambril.png";
import giftStar from "#/assets/images/giftStar.png";
import pointBg from "#/assets/images/point_bg.png";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks, textSize } from "#/common/looks/text";
import { dash } from "#/common/text/dash";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import { eventCategoryObject, eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { usNumberFormat } from "#/foundation/format/numbers";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Button } from "#/foundation/widgets/button";
import { FailedRest } from "#/foundation/widgets/noRows";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { ExpiringNotices } from "./expiringNotices";
import { useBalances } from "./useBalances";

/** What the member has earned in both programmes, and the ways to the history and to the gifts. */
export function Point() {
  const navigation = useAppNavigation();
  const { points, ambrilPoints, failure, tryAgain } = useBalances();
  useEffect(() => {
    onTrackEvent(eventNameObject.my_points, { category: eventCategoryObject.homePage });
  }, []);

  const lead = (event: string, page: "pointDetail" | "GiftList") => () => {
    onTrackEvent(event, { category: eventCategoryObject.myBuddy });
    navigation.navigate(page);
  };
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle
        title={I18n.t("point.title")}
        transactions={I18n.t("pointDetail.labelType")}
        transactionsAction={lead(eventNameObject.point_transactions, "pointDetail")}
      />
      <ExpiringNotices />
      <ScrollView>
        <ImageBackground source={pointBg} imageStyle={styles.ground} style={styles.summary}>
          <Pressable
            role="button"
            style={styles.policy}
            onPress={() => navigation.navigate("policy")}
          >
            <Text aria-hidden style={styles.tip}>
              {glyphs.tip}
            </Text>
            <AdjustLabel text={I18n.t("points.point_policy")} style={styles.policyText} />
          </Pressable>
          <Image source={giftStar} style={styles.star} />
          <View style={styles.card}>
            <Text style={styles.programme}>{I18n.t("ambril.normal")}</Text>
            <Text style={styles.amount}>{usNumberFormat(points) ?? dash}</Text>
            <View style={styles.second}>
              <View style={styles.balance}>
                <Text style={styles.programme}>{I18n.t("ambril.ambril")}</Text>
                <Text style={styles.amount}>{usNumberFormat(ambrilPoints) ?? dash}</Text>
              </View>
              <Image source={ambril} style={styles.logo} />
            </View>
          </View>
        </ImageBackground>
        {failure && <FailedRest failure={failure} onRetry={tryAgain} />}
        <Button
          text={I18n.t("point.redeem")}
          style={styles.redeem}
          onPress={lead(eventNameObject.point_redeem, "GiftList")}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { width: "100%", height: "100%" },
  summary: { padding: 16, paddingBottom: 24 },
  policy: {
    minHeight: 44,
    maxWidth: "60%",
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-end",
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: "#FFFFFF33",
  },
  tip: { ...glyphLook(16), color: colors.onDark },
  policyText: { ...looks.label, fontSize: textSize(13), flexShrink: 1, color: colors.onDark },
  star: { width: 88, height: 88, alignSelf: "center", marginTop: 4, marginBottom: 16 },
  card: {
    padding: 20,
    borderRadius: 12,
    backgroundColor: colors.ground,
    boxShadow: "0 4px 16px #00000033",
  },
  programme: { ...looks.label, color: colors.quietText },
  amount: { ...looks.headline, color: colors.primary },
  second: { flexDirection: "row", alignItems: "center", gap: 12, marginTop: 16 },
  balance: { flex: 1 },
  logo: { width: 44, height: 42 },
  redeem: { margin: 24 },
});
