import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { statusColors } from "#/common/looks/palettes";
import { looks, textSize } from "#/common/looks/text";
import { dash } from "#/common/text/dash";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";

import type { GiftRecord } from "../api/gifts";
import { usNumberFormat } from "../format/numbers";
import { dateFormat } from "../text/dates";
import { I18n } from "../text/I18n";

/** A gift with the price for this member. */
export interface GiftRow {
  productName: string;
  item: GiftRecord;
  /** Absent when the back end gives no stock figure. */
  availableAmount?: number;
  /** The price of a membership day, while there is one for the member's level. */
  requiredPoints?: number;
  points?: number;
  /** Address of the picture. */
  img?: string;
}

export type Priced = Pick<GiftRow, "requiredPoints" | "points"> & { item: Partial<GiftRecord> };

/** The membership-day price, when the gift has one that is lower. */
export function membershipDayPrice({ item, requiredPoints, points }: Priced): number | undefined {
  const lower = requiredPoints !== undefined && points !== undefined && requiredPoints < points;
  return item.membershipDayFlag === 1 && lower ? requiredPoints : undefined;
}

/** What the member pays for one; nothing for a gift without a price. */
export const priceOf = (row: Priced): number | undefined => membershipDayPrice(row) ?? row.points;

export function isMembershipDay(gift: Partial<GiftRecord>, now: number): boolean {
  const { membershipDayStartTime, membershipDayEndTime } = gift;
  return (membershipDayStartTime ?? Infinity) <= now && now <= (membershipDayEndTime ?? 0);
}

export function isGiftNotInValidTime(
  gift: Pick<GiftRecord, "unlimitedTime" | "startTime" | "endTime">,
): boolean {
  const { unlimitedTime, startTime, endTime } = gift;
  if (unlimitedTime === 1) return false;
  const now = Date.now();
  const [start, end] = [startTime ?? 0, endTime ?? 0];
  return !(start > 0 && start < now && now < end);
}

/** Type 1: Ambril points. */
export function renderPointAndAmbrilPoint(type: number | null | undefined, amount: number): string {
  const number = usNumberFormat(amount);
  return type === 1
    ? I18n.t("ambril.ambril_detail", { amount: number })
    : I18n.t("giftAndRedeem.point", { num: number });
}

/** The price for this quantity of the gift. */
export const getGiftPoints = (row: Priced, quantity: number): string =>
  renderPointAndAmbrilPoint(row.item.giftTypeSubCategory, (priceOf(row) ?? 0) * quantity);

/** The lower price with its tag, or nothing. */
export function getMembershipDayDiscountHtml(row: Priced) {
  const price = membershipDayPrice(row);
  return price === undefined ? null : (
    <View style={styles.discount}>
      <Text style={styles.price}>
        {renderPointAndAmbrilPoint(row.item.giftTypeSubCategory, price)}
      </Text>
      <View style={styles.label}>
        <View style={styles.pointer} />
        <View style={styles.tag}>
          <Text style={styles.tagText}>{I18n.t("giftAndRedeem.membershipDay")}</Text>
        </View>
      </View>
    </View>
  );
}

/** Until when the price or the gift can be had, or nothing. */
export function getRedeemValidityHtml(row: Priced) {
  const { item } = row;
  const period = (start?: number | null, end?: number | null) => ({
    start: dateFormat(start) ?? dash,
    end: dateFormat(end) ?? dash,
  });
  let text: string;
  if (membershipDayPrice(row) !== undefined) {
    const days = period(item.membershipDayStartTime, item.membershipDayEndTime);
    text = I18n.t("giftAndRedeem.membershipPeriod", days);
  } else if (item.unlimitedTime === 0) {
    text = I18n.t("giftAndRedeem.giftPeriod", period(item.startTime, item.endTime));
  } else {
    return null;
  }
  return <Text style={styles.validity}>{text}</Text>;
}

/** How many are left; nothing where the back end gives no figure. */
export function getRedeemStockHtml(left: number | undefined, maxWidth = 300) {
  if (left === undefined) return null;
  const [text, color] =
    left >= 10
      ? [I18n.t("giftAndRedeem.inStock"), statusColors.black]
      : left >= 1
        ? [I18n.t("giftAndRedeem.onlyXLeft", { num: left }), statusColors.tavik_yellow]
        : [I18n.t("giftAndRedeem.outOfStock"), statusColors.tavik_red_w25];
  return (
    <AdjustLabel
      text={text}
      numberOfLines={2}
      style={{ fontSize: textSize(11), color, maxWidth: scaleSizeW(maxWidth) }}
    />
  );
}

const red = "#ED0007";

const styles = StyleSheet.create({
  discount: { flexDirection: "row", alignItems: "center", flexWrap: "wrap" },
  price: { ...looks.label, ...looks.bold, color: red, marginRight: scaleSizeW(10) },
  label: { flexDirection: "row", alignItems: "center" },
  pointer: {
    width: scaleSizeW(6),
    height: scaleSizeW(6),
    marginRight: scaleSizeW(-3),
    backgroundColor: red,
    transform: [{ rotate: "45deg" }],
  },
  tag: { backgroundColor: red, paddingHorizontal: scaleSizeW(6), paddingVertical: scaleSizeW(2) },
  tagText: { ...looks.hint, color: colors.onDark },
  validity: { ...looks.hint, color: colors.faintText },
});
