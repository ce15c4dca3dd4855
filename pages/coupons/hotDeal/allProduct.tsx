import { useState } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import offerForAll from "#/assets/images/offerForAll.png";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { HotDealGroup } from "#/foundation/campaigns/hotDeals";
import { I18n } from "#/foundation/text/I18n";

import { RewardChips } from "./rewardChips";
import { campaignRewards } from "./rewards";

type Coupons = { couponName: string }[];

/** What a campaign gives for any product. */
export function AllProduct({ campaign, coupons }: { campaign: HotDealGroup; coupons: Coupons }) {
  const { triggerEvent, campaignDetails } = campaign;
  const word = campaignDetails[0]?.leastWords;
  const description = I18n.find(`hotDealsDescription.${triggerEvent}`, { word });
  return (
    <View style={styles.panel}>
      {description !== undefined && <Text style={styles.description}>{description}</Text>}
      <RewardChips chips={campaignRewards(campaign)} />
      {coupons.length > 0 && <CouponNames coupons={coupons} />}
      <Image source={offerForAll} resizeMode="contain" style={styles.picture} />
    </View>
  );
}

function CouponNames({ coupons }: { coupons: Coupons }) {
  const [isOpen, setIsOpen] = useState(true);
  const areSeveral = coupons.length > 1;
  const title = I18n.t("home.index.coupon");
  return (
    <View style={styles.coupons}>
      <Pressable
        role={areSeveral ? "button" : undefined}
        aria-expanded={areSeveral ? isOpen : undefined}
        disabled={!areSeveral}
        style={styles.title}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text aria-hidden style={styles.mark}>
          {glyphs.coupon}
        </Text>
        <Text style={styles.titleText}>{areSeveral ? `${title} x ${coupons.length}` : title}</Text>
        {areSeveral && (
          <Text aria-hidden style={styles.mark}>
            {isOpen ? glyphs.up : glyphs.down}
          </Text>
        )}
      </Pressable>
      {(isOpen || !areSeveral) &&
        coupons.map(({ couponName }, at) => (
          <Text key={at} style={styles.coupon}>
            {couponName}
          </Text>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 10, padding: 16 },
  description: { ...lines.below, ...looks.label, paddingBottom: 12 },
  coupons: { gap: 8 },
  title: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 6 },
  titleText: { ...looks.label, ...looks.bold, color: colors.primary },
  mark: { ...glyphLook(16, "iconfont"), color: colors.primary },
  coupon: { ...looks.label, padding: 10, borderWidth: 1, borderColor: colors.frame },
  picture: { width: "100%", height: "auto", aspectRatio: 960 / 360, marginTop: 8 },
});
