import { useMemo } from "react";
import { StyleSheet, View } from "react-native";

import { pointsApi } from "#/foundation/api/points";
import { singlePage, usePages } from "#/foundation/api/usePages";
import { getMonthBeginEnd } from "#/foundation/format/months";
import { useMemberTraits } from "#/foundation/member/traits";
import { byMonth } from "#/foundation/rewards/byMonth";
import { firstChoice, HistoryFilter } from "#/foundation/rewards/historyFilter";
import { HistoryRow } from "#/foundation/rewards/historyRow";
import { MonthBar } from "#/foundation/rewards/monthBar";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { longList, PagedList } from "#/foundation/widgets/pagedList";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { entryOf, filterOf, typeNames } from "./pointsEntry";

/** Where the member's points came from and where they went, up to the end of a month. */
export function PointDetail() {
  const member = useAppSelector(({ login }) => login.consumerInfo);
  const { hasLuckyDraw } = useMemberTraits();
  const names = useMemo(() => typeNames(hasLuckyDraw), [hasLuckyDraw]);
  const history = usePages({
    choice: firstChoice(),
    load: async ({ type, year, month }) => {
      if (!member) return singlePage<never>([]);
      const { data } = await pointsApi.participated({
        userId: member.id,
        country: member.country,
        dateTo: getMonthBeginEnd(year, month + 1).end,
        page: 0,
        perPage: 1_000_000,
        userCategory: "CONSUMER",
        ...filterOf(type),
      });
      if (!data.dataList) throw new Error("The history of points has no list.");
      // The records have no ids. All come at once, so their position will do.
      return singlePage(
        data.dataList.map((record, at) => ({ key: String(at), entry: entryOf(record, names) })),
      );
    },
    keyOf: ({ key }) => key,
    keepsRows: true,
  });
  const items = useMemo(() => byMonth(history.rows), [history.rows]);

  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("pointDetail.title")} />
      <HistoryFilter
        types={names}
        title={I18n.t("pointDetail.default")}
        choice={history.choice}
        onChoose={history.choose}
      />
      <View style={styles.list}>
        <PagedList
          // The rows of another choice begin at the top.
          key={JSON.stringify(history.choice)}
          pages={history}
          {...longList}
          data={items}
          keyExtractor={({ key }) => key}
          renderItem={({ item }) =>
            "month" in item ? <MonthBar name={item.month} /> : <HistoryRow {...item.entry} />
          }
        />
        {history.isLoading && <Loading />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
