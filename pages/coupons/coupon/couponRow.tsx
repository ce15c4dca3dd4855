import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import couponbg from "#/assets/images/couponbg.png";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { dash } from "#/common/text/dash";
import { Text } from "#/common/widgets/text";
import type { CouponDto, UserCoupon } from "#/foundation/api/coupons";
import { getCompressImage } from "#/foundation/device/pictures";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { dateFormat } from "#/foundation/text/dates";
import { I18n } from "#/foundation/text/I18n";
import { Button } from "#/foundation/widgets/button";
import { scaleSizeW } from "#/platform/screen";

import type { CouponGroup } from "./couponTab";
import { ImageAutoHeight } from "./imageAutoHeight";
import { isRedeemable, validityText } from "./validity";

interface CouponRowProps {
  coupon: UserCoupon;
  group: CouponGroup;
  onRedeem: () => void;
  onDetails: () => void;
}

export function CouponRow({ coupon, group, onRedeem, onDetails }: CouponRowProps) {
  const { couponDto, redeemTime } = coupon;
  const { couponName, couponValidityToTime } = couponDto;
  return (
    <View style={styles.row}>
      <View style={styles.facts}>
        <Text style={[styles.name, group === "expired" && styles.expired]}>{couponName}</Text>
        <Text style={styles.fact}>{validityText(couponDto)}</Text>
        {group === "used" && (
          <Text style={styles.fact}>
            {I18n.t("coupon.redeemTime", { time: dateFormat(redeemTime) ?? dash })}
          </Text>
        )}
        {group === "expired" && (
          <Text style={styles.fact}>
            {I18n.t("coupon.expiredTime", { time: dateFormat(couponValidityToTime) ?? dash })}
          </Text>
        )}
        <View style={styles.buttons}>
          {group === "valid" && <RedeemButton coupon={couponDto} onRedeem={onRedeem} />}
          <Button
            text={I18n.t("myTools.details")}
            style={[styles.button, styles.details]}
            textStyle={styles.detailsText}
            onPress={onDetails}
          />
        </View>
      </View>
      <View style={styles.side}>
        {group === "valid" ? (
          <CouponPicture address={couponDto.couponImage} />
        ) : (
          <Text aria-hidden style={styles.stamp}>
            {group === "used" ? glyphs.usedStamp : glyphs.expiredStamp}
          </Text>
        )}
      </View>
    </View>
  );
}

function RedeemButton({ coupon, onRedeem }: { coupon: CouponDto; onRedeem: () => void }) {
  const [drawnAt] = useState(Date.now);
  const canRedeem = isRedeemable(coupon, drawnAt);
  const press = () => {
    // Check again: the list may have been open for long.
    if (isRedeemable(coupon, Date.now())) onRedeem();
    else dynamicToastInfo(I18n.t("coupon.redeem.invalid"), 2);
  };
  return (
    <Button
      text={I18n.t("giftAndRedeem.redeem")}
      style={[styles.button, !canRedeem && styles.notYet]}
      textStyle={[styles.buttonText, !canRedeem && styles.notYetText]}
      onPress={press}
    />
  );
}

const CouponPicture = ({ address }: { address?: string | null }) =>
  address ? (
    <View style={styles.picture}>
      <ImageAutoHeight address={getCompressImage(address)} />
    </View>
  ) : (
    <>
      <Image source={couponbg} resizeMode="stretch" style={styles.ground} />
      <Text aria-hidden style={styles.mark}>
        {glyphs.couponLarge}
      </Text>
    </>
  );

const margin = 12;
const buttonWidth = 84;
const buttonGap = 8;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    marginHorizontal: 16,
    marginTop: 12,
    backgroundColor: colors.card,
  },
  // On a narrow screen the picture gives way, so that both buttons stay side by side.
  facts: { flex: 1, minWidth: 2 * (margin + buttonWidth) + buttonGap, gap: 4, padding: margin },
  name: { ...looks.heading, color: colors.primary },
  expired: { color: colors.text },
  fact: { ...looks.hint, color: colors.quietText },
  buttons: { flexDirection: "row", flexWrap: "wrap", gap: buttonGap, paddingTop: 8 },
  button: { height: 44, minWidth: buttonWidth },
  buttonText: looks.label,
  notYet: { backgroundColor: "#DCDCDC" },
  notYetText: { color: colors.quietText },
  details: { borderWidth: 1, borderColor: colors.primary, backgroundColor: "transparent" },
  detailsText: { ...looks.label, color: colors.primary },
  side: {
    flexShrink: 1,
    width: scaleSizeW(100) + margin,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
  },
  picture: { width: "100%", paddingVertical: margin, paddingRight: margin },
  ground: { position: "absolute", width: "100%", height: "100%" },
  mark: { ...glyphLook(48, "iconfont"), color: colors.onDark },
  stamp: { ...glyphLook(72, "iconfont"), color: colors.off },
});
