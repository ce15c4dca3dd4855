import { StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { HotDealGroup } from "#/foundation/campaigns/hotDeals";
import { membershipCampaignTips } from "#/foundation/member/rewardTexts";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import { useAppSelector } from "#/foundation/store/hooks";
import { I18n } from "#/foundation/text/I18n";
import { Button } from "#/foundation/widgets/button";

import { periodText, phraseOf } from "./rewards";

/** What a campaign is about; its rewards stand below. */
export function Campaign({ item }: { item: HotDealGroup }) {
  const navigation = useAppNavigation();
  const hasBanner = useAppSelector(({ login }) => login.bannerIdList.includes(item.compaignId));
  const period = periodText(item, "hotDeals.valid_from");
  const dependsOnLevel =
    item.triggerEvent === "CONSUMER_UPLOAD_INVOICE" &&
    item.campaignDetails.some(({ campaignCategory }) => campaignCategory === "POINT_FOR_CONSUMER");
  return (
    <View style={styles.campaign}>
      <Text style={styles.name}>{item.name}</Text>
      <Text style={styles.phrase}>{phraseOf(item)}</Text>
      {dependsOnLevel && membershipCampaignTips()}
      {period !== undefined && <Period text={period} />}
      {hasBanner && (
        <Button
          text={I18n.t("hotDeals.more_details")}
          style={styles.more}
          textStyle={styles.moreText}
          // `push`, because the same page may have led here: going back then passes every page in turn.
          onPress={whenFocused(navigation, () =>
            navigation.push("bannerDetail", { compaignId: item.compaignId }),
          )}
        />
      )}
    </View>
  );
}

const Period = ({ text }: { text: string }) => (
  <View style={styles.period}>
    <Text aria-hidden style={styles.calendar}>
      {glyphs.calendar}
    </Text>
    <Text style={styles.periodText}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  campaign: { alignItems: "center", gap: 8, padding: 16 },
  name: { ...looks.heading, textAlign: "center" },
  phrase: { ...looks.label, textAlign: "center" },
  period: { flexDirection: "row", alignItems: "center", gap: 6 },
  calendar: { ...glyphLook(14), color: colors.quietText },
  periodText: { ...looks.hint, flexShrink: 1, color: colors.quietText },
  more: {
    height: 44,
    minWidth: 140,
    borderWidth: 1,
    borderColor: colors.primary,
    backgroundColor: "transparent",
  },
  moreText: { ...looks.label, color: colors.primary },
});
