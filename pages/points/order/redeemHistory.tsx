import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { statusColors } from "#/common/looks/palettes";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { giftApi, type GiftOrderRecord } from "#/foundation/api/gifts";
import { singlePage, usePages } from "#/foundation/api/usePages";
import { getMonthBeginEnd } from "#/foundation/format/months";
import { useMemberTraits } from "#/foundation/member/traits";
import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { firstChoice, type HistoryChoice, HistoryFilter } from "#/foundation/rewards/historyFilter";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { minuteFormat } from "#/foundation/text/dates";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { longList, PagedList } from "#/foundation/widgets/pagedList";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { OrderSummary } from "./orderSummary";

const allTypes = "ALL";

/** The gifts that the member has ordered, and what has become of them. */
export function RedeemHistory() {
  const { giftTypes } = useRouteParams<"redeemHistory">();
  const member = useAppSelector(({ login }) => login.consumerInfo);
  const { listsOrdersOfAllTime } = useMemberTraits();
  const orders = usePages({
    choice: { ...firstChoice(), isAllTime: listsOrdersOfAllTime } as HistoryChoice,
    load: async ({ type, year, month, isAllTime }) => {
      const { begin, end } = getMonthBeginEnd(year, month + 1);
      // If two types have the same name, the last one counts.
      const giftType = giftTypes.findLast(({ value }) => value === type)?.id;
      const { data } = await giftApi.getOrderList({
        targetUser: "CONSUMER",
        country: member?.country ?? "",
        startTime: isAllTime ? null : begin,
        endTime: isAllTime ? null : end,
        ...(giftType !== undefined && { giftType }),
      });
      return singlePage(data.data);
    },
    keyOf: ({ name }) => name,
    keepsRows: true,
    isSilent: true,
  });
  const choose = (change: Partial<HistoryChoice>) => {
    // Choosing "all time" a second time reloads the list.
    if (change.isAllTime && orders.choice.isAllTime) orders.refresh();
    else orders.choose(change);
  };
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("giftAndRedeem.redeemHistory.title")} />
      <HistoryFilter
        types={{
          [allTypes]: I18n.t("pointDetail.types.ALL"),
          ...Object.fromEntries(giftTypes.map(({ value }) => [value, value])),
        }}
        title={I18n.t("giftAndRedeem.redeemHistory.labelType")}
        choice={orders.choice}
        hasAllTime={listsOrdersOfAllTime}
        onChoose={choose}
      />
      <View style={styles.list}>
        <PagedList
          // The rows of another choice begin at the top.
          key={JSON.stringify(orders.choice)}
          pages={orders}
          {...longList}
          data={orders.rows}
          showsVerticalScrollIndicator={false}
          keyExtractor={({ name }) => name}
          renderItem={({ item }) => <OrderBox order={item} />}
        />
        {orders.isLoading && <Loading />}
      </View>
    </View>
  );
}

/** Long lists draw it again only when it changes. */
const OrderBox = memo(function OrderBox({ order }: { order: GiftOrderRecord }) {
  const { name, createDatetime, status, snapshot } = order;
  const statusTexts: Readonly<Record<string, string>> = I18n.t("giftAndRedeemStatus");
  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <View style={styles.order}>
          <Text style={looks.label}>
            {I18n.t("giftAndRedeem.redeemHistory.order_number")}
            {name}
          </Text>
          <Text style={styles.date}>{minuteFormat(createDatetime)}</Text>
        </View>
        <Text style={[styles.status, (status === 14 || status === 15) && styles.failed]}>
          {statusTexts[status ?? ""] ?? statusTexts[""]}
        </Text>
      </View>
      <OrderSummary
        isPlaced
        gift={{
          productName: snapshot?.name ?? "",
          img: snapshot?.imageUrl,
          points: order.amount ?? NaN,
          item: { giftTypeSubCategory: snapshot?.giftTypeSubCategory },
        }}
        count={order.quantity ?? NaN}
        address={order}
        isPosted={snapshot?.giftTypeCategory === 1}
        forecast={order.atr5}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.band },
  box: { marginTop: 10, backgroundColor: colors.ground },
  head: {
    ...lines.below,
    flexDirection: "row",
    justifyContent: "space-between",
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  order: { flexShrink: 1 },
  date: { ...looks.hint, color: colors.quietText },
  status: { ...looks.label, ...looks.medium, color: statusColors.newStatus },
  failed: { color: statusColors.failed },
});
