import { Image, StyleSheet, View } from "react-native";

import activeSuccess from "#/assets/images/active_success.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { dash } from "#/common/text/dash";
import { Text } from "#/common/widgets/text";
import { dateFormatMessage } from "#/foundation/text/dates";
import { I18n } from "#/foundation/text/I18n";
import { cardPadding, cardTexts, cardWidth, PopupCard } from "#/foundation/widgets/popupCard";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

import type { Coupon } from "./recommendations";

interface CouponCardProps {
  coupon: Coupon;
  onBuy: () => void;
  onClose: () => void;
}

/** A coupon for the tool that the member wants to buy. */
export function CouponCard({ coupon, onBuy, onClose }: CouponCardProps) {
  const { couponName, couponDescription, couponValidityFromTime, couponValidityToTime } = coupon;
  const expires = Boolean(couponValidityFromTime);
  return (
    <PopupCard onClose={onClose}>
      <Image source={activeSuccess} style={styles.picture} />
      <Text role="heading" style={cardTexts.title}>
        {I18n.t("toolsForYou.hitTools.getCoupon")}
      </Text>
      <View style={styles.coupon}>
        <Text style={looks.heading}>{couponName}</Text>
        {couponDescription ? <Text style={styles.description}>{couponDescription}</Text> : null}
        <Text style={styles.validity}>
          {expires
            ? I18n.t("toolsForYou.hitTools.couponValidate", {
                start: dateFormatMessage(couponValidityFromTime) ?? dash,
                end: dateFormatMessage(couponValidityToTime) ?? dash,
              })
            : I18n.t("coupon.redeem.permanent")}
        </Text>
      </View>
      <TouchableButton text={I18n.t("toolsForYou.hitTools.buyNow")} onPress={onBuy} />
    </PopupCard>
  );
}

const pictureWidth = cardWidth - 2 * cardPadding;

const styles = StyleSheet.create({
  picture: { width: pictureWidth, height: 0.55 * pictureWidth },
  coupon: { gap: 4, padding: 16, backgroundColor: colors.card },
  description: { ...looks.label, color: colors.quietText },
  validity: { ...looks.hint, color: colors.quietText },
});
