import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { icons } from "#/common/looks/palettes";
import { glyphLook, looks } from "#/common/looks/text";
import { dash } from "#/common/text/dash";
import { Text } from "#/common/widgets/text";

import { usNumberFormat, usNumberHabletoFix } from "../format/numbers";
import { traitsOf } from "../settings/countries";
import { dateFormat } from "../text/dates";
import { I18n, type TextKey } from "../text/I18n";
import type { RewardTally } from "./rewardTally";

interface RewardItemProps {
  glyph: string;
  children: ReactNode;
}

function RewardItem({ glyph, children }: RewardItemProps) {
  return (
    <View style={styles.item}>
      <Text style={styles.glyph}>{glyph}</Text>
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

export function PointItem({ points, country }: { points: number; country?: string }) {
  const unit = I18n.t(
    points > 1 ? "registration.active_point_results" : "registration.active_point_result",
  );
  return (
    <RewardItem glyph={glyphs.pointsEarned}>
      <Text style={styles.amount}>{`${usNumberHabletoFix(points)} ${unit}`}</Text>
      {traitsOf(country).explainsPoints && (
        <Text style={styles.note}>{I18n.t("registration.points_grow_tips")}</Text>
      )}
    </RewardItem>
  );
}

export const MembershipGrowthItem = ({ growth }: { growth: number }) => (
  <RewardItem glyph={glyphs.growth}>
    <Text style={styles.amount}>
      {`${usNumberFormat(growth)} ${I18n.t("registration.active_membership_growth_point_result")}`}
    </Text>
  </RewardItem>
);

function warrantyText(months: number): string {
  const unit = I18n.t(
    months > 1 ? "registration.active_warranty_results" : "registration.active_warranty_result",
  );
  return `${months} ${unit}`;
}

export const WarrantyItem = ({ months }: { months: number }) => (
  <RewardItem glyph={glyphs.warranty}>
    <Text style={styles.amount}>{warrantyText(months)}</Text>
  </RewardItem>
);

export const WarrantiesItem = ({ lines }: { lines: RewardTally["productWarranties"] }) => (
  <RewardItem glyph={glyphs.warranty}>
    {lines.map(({ name, baretoolNum, serialNum, months }) => (
      <View key={`${name} ${baretoolNum} ${serialNum}`}>
        <Text style={styles.amount}>{warrantyText(months)}</Text>
        <Text style={styles.note}>
          {`${I18n.t("registration.for")} `}
          <Text style={looks.medium}>{name}</Text>
          {I18n.t("registration.yourTools", { month: months })}
        </Text>
      </View>
    ))}
  </RewardItem>
);

/** How the money reaches the member. */
function paymentIn(country: string | undefined): readonly TextKey[] {
  const { paysFromWallet, paysByMobileWallet, paysByWeChat } = traitsOf(country);
  if (paysFromWallet)
    return [
      "registration.active_cash_tips_IN1",
      "registration.active_cash_tips_IN2",
      "registration.active_cash_tips_IN3",
    ];
  if (paysByMobileWallet) return ["registration.active_cash_tips_PH1"];
  if (paysByWeChat) return ["registration.active_cash_tips_CN"];
  return ["registration.active_cash_tips_for_consumer_register"];
}

interface CashItemProps {
  cash: number;
  unit: string;
  country?: string;
}

export const CashItem = ({ cash, unit, country }: CashItemProps) => (
  <RewardItem glyph={glyphs.cash}>
    <Text style={styles.amount}>{`${usNumberFormat(cash)} ${unit}`}</Text>
    {paymentIn(country).map((line) => (
      <Text key={line} style={styles.note}>
        {I18n.t(line)}
      </Text>
    ))}
  </RewardItem>
);

export const CouponItem = ({ coupons }: { coupons: RewardTally["coupons"] }) => (
  <RewardItem glyph={glyphs.coupon}>
    <Text style={styles.amount}>{I18n.t("couponReward.title")}</Text>
    <Text style={styles.note}>{I18n.t("couponReward.check")}</Text>
    {coupons.map((coupon, at) => (
      <View key={at} style={styles.coupon}>
        <Text style={styles.couponName}>{coupon.couponName}</Text>
        <Text style={styles.note}>{validityText(coupon)}</Text>
      </View>
    ))}
  </RewardItem>
);

function validityText({
  couponValidityFromTime: start,
  couponValidityToTime: end,
}: RewardTally["coupons"][number]): string {
  const expires = Boolean(start);
  if (!expires) return I18n.t("coupon.redeem.permanent");
  return I18n.t("coupon.valid", { start: dateFormat(start) ?? dash, end: dateFormat(end) ?? dash });
}

export const FullServiceItem = ({ months }: { months: number }) => (
  <RewardItem glyph={icons.fs}>
    <Text style={styles.amount}>
      {I18n.t("fullService.active_fullservice_results", { months })}
    </Text>
  </RewardItem>
);

const styles = StyleSheet.create({
  item: {
    flexDirection: "row",
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: colors.card,
  },
  glyph: { ...glyphLook(26, "iconfont"), color: colors.primary },
  texts: { flex: 1, justifyContent: "center", gap: 4 },
  amount: { ...looks.heading, color: colors.primary },
  note: { ...looks.hint, color: colors.quietText },
  coupon: {
    marginTop: 4,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.accent,
    backgroundColor: colors.ground,
  },
  couponName: { ...looks.label, ...looks.medium },
});
