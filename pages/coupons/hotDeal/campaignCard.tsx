import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks, textSize } from "#/common/looks/text";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import type { HotDealGroup } from "#/foundation/campaigns/hotDeals";

import { periodText } from "./rewards";

/** By trigger event. All others have the general glyph. */
const marks = new Map<string, string>([
  ["CONSUMER_COMMENTARY", glyphs.review],
  ["CONSUMER_COMMENTARY_WORDS", glyphs.review],
  ["CONSUMER_COMMENTARY_WITH_PICTURE", glyphs.review],
  ["CONSUMER_REGISTER_PRODUCT", glyphs.registration],
  ["SELLER_REGISTER_PRODUCT_FOR_CONSUMER", glyphs.registration],
]);

interface CampaignCardProps {
  campaign: HotDealGroup;
  onPress: () => void;
}

export function CampaignCard({ campaign, onPress }: CampaignCardProps) {
  const period = periodText(campaign, "hotDeals.valid_period");
  return (
    <Pressable role="button" style={styles.card} onPress={onPress}>
      <Text aria-hidden style={styles.mark}>
        {marks.get(campaign.triggerEvent) ?? glyphs.transactions}
      </Text>
      <View style={styles.facts}>
        <Text style={styles.name}>{campaign.name}</Text>
        {period !== undefined && (
          <View style={styles.period}>
            <Text aria-hidden style={styles.calendar}>
              {glyphs.calendar}
            </Text>
            <View style={styles.periodText}>
              <AdjustLabel text={period} style={styles.dates} />
            </View>
          </View>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 72,
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    padding: 14,
    backgroundColor: colors.card,
  },
  mark: { ...glyphLook(30, "iconfont"), color: colors.primary },
  facts: { flex: 1, gap: 4 },
  name: { ...looks.body, ...looks.bold },
  period: { flexDirection: "row", alignItems: "center", gap: 6 },
  calendar: { ...glyphLook(13), color: colors.quietText },
  periodText: { flex: 1 },
  dates: { ...looks.regular, fontSize: textSize(13), color: colors.quietText },
});
