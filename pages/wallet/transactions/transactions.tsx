import { useMemo } from "react";
import { StyleSheet, View } from "react-native";

import { usePages } from "#/foundation/api/usePages";
import { useReply } from "#/foundation/api/useReply";
import { walletApi } from "#/foundation/api/wallet";
import { getMonthBeginEnd } from "#/foundation/format/months";
import { useMemberTraits } from "#/foundation/member/traits";
import { byMonth, type KeyedEntry } from "#/foundation/rewards/byMonth";
import { firstChoice, HistoryFilter } from "#/foundation/rewards/historyFilter";
import { MonthBar } from "#/foundation/rewards/monthBar";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { PagedList } from "#/foundation/widgets/pagedList";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { CashBox } from "./cashBox";
import { type CashEntry, entryOf } from "./cashEntry";
import { redPackets } from "./redPackets";
import { cashRewards } from "./rewards";

const pageSize = 20;

/** What a member has earned and withdrawn in cash, up to the end of a month. */
export function Transactions() {
  const member = useAppSelector(({ login }) => login.consumerInfo);
  const { listsCashWithRewards } = useMemberTraits();
  const source = listsCashWithRewards ? cashRewards : redPackets;
  // The list does not wait for it: what it brings shows at the next visit.
  useReply({
    about: listsCashWithRewards || undefined,
    ask: walletApi.refreshPaymentStatus,
    isSilent: true,
  });

  const cash = usePages({
    choice: firstChoice("ALL"),
    load: async ({ type, year, month }, page): Promise<{ rows: KeyedEntry<CashEntry>[] }> => {
      if (!member) return { rows: [] };
      const dateTo = getMonthBeginEnd(year, month + 1).end;
      const records = await source.load({ page, perPage: pageSize, dateTo }, type, member.id);
      if (!records) throw new Error("The page of cash transactions has no list.");
      const rows = records.map((record, at) => ({
        // The records have no ids, and two may be identical, so the position is the key. If the list moves between two
        // pages, a row shows twice rather than not at all.
        key: `${page}/${at}`,
        entry: entryOf(record, source, member.country),
      }));
      return { rows };
    },
    keyOf: ({ key }) => key,
    keepsRows: true,
    hides: ({ entry }) => !entry,
  });
  const items = useMemo(() => byMonth(cash.rows), [cash.rows]);

  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("pointDetail.labelType")} />
      <HistoryFilter
        types={I18n.t(source.types)}
        title={I18n.t("pointDetail.labelType")}
        choice={cash.choice}
        onChoose={cash.choose}
      />
      {/* The filters stay free, so that another choice need not wait for the last one. */}
      <View style={styles.list}>
        <PagedList
          // The rows of another choice begin at the top.
          key={JSON.stringify(cash.choice)}
          pages={cash}
          data={items}
          keyExtractor={({ key }) => key}
          renderItem={({ item }) =>
            "month" in item ? <MonthBar name={item.month} /> : <CashBox entry={item.entry} />
          }
        />
        {cash.isLoading && <Loading />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
