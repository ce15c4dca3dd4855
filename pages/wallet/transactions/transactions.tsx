import { useEffect, useMemo, useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "../../../assets/icons/glyphs";
import { colors } from "../../../common/looks/colors";
import { lines } from "../../../common/looks/lines";
import { glyphLook, looks } from "../../../common/looks/text";
import { Text } from "../../../common/widgets/text";
import { usePages } from "../../../foundation/api/usePages";
import { useReply } from "../../../foundation/api/useReply";
import { walletApi } from "../../../foundation/api/wallet";
import { getMonthBeginEnd } from "../../../foundation/format/months";
import { useMemberTraits } from "../../../foundation/member/traits";
import { showWheelPicker } from "../../../foundation/overlays/wheelPicker";
import { useAppSelector } from "../../../foundation/store/hooks";
import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { I18n } from "../../../foundation/text/I18n";
import { Loading } from "../../../foundation/widgets/loading";
import { PagedList } from "../../../foundation/widgets/pagedList";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
import { entryOf } from "./cashEntry";
import { CashBox, MonthBar } from "./cashBox";
import { byMonth, type CashRow, keyed } from "./months";
import { redPackets } from "./redPackets";
import { cashRewards } from "./rewards";

const pageSize = 20;
const yearsToChoose = 100;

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

  const [today] = useState(() => new Date());
  const cash = usePages({
    choice: { type: "ALL", year: today.getFullYear(), month: today.getMonth() },
    load: async ({ type, year, month }, page): Promise<{ rows: CashRow[] }> => {
      if (!member) return { rows: [] };
      const dateTo = getMonthBeginEnd(year, month + 1).end;
      const records = await source.load({ page, perPage: pageSize, dateTo }, type, member.id);
      if (!records) throw new Error("The page of cash transactions has no list.");
      const rows = keyed(records).map(({ key, record }) => ({
        key,
        entry: entryOf(record, source, member.country),
      }));
      return { rows };
    },
    keyOf: ({ key }) => key,
    hides: ({ entry }) => !entry,
  });
  const items = useMemo(() => byMonth(cash.rows), [cash.rows]);

  const closePicker = useRef<() => void>(undefined);
  useEffect(() => () => closePicker.current?.(), []);

  const { type, year, month } = cash.choice;
  const types = I18n.t(source.types);
  const months = I18n.t("pointDetail.months");
  const chooseType = () => {
    const keys = Object.keys(types);
    closePicker.current = showWheelPicker({
      title: I18n.t("pointDetail.labelType"),
      columns: [Object.values(types)],
      chosen: [keys.indexOf(type)],
      onConfirm: ([at = 0]) => cash.choose({ type: keys[at] }),
    });
  };
  const chooseMonth = () => {
    const thisYear = today.getFullYear();
    const years = Array.from({ length: yearsToChoose }, (_, ago) => String(thisYear - ago));
    closePicker.current = showWheelPicker({
      title: I18n.t("pointDetail.select_date"),
      columns: [years, months],
      chosen: [thisYear - year, month],
      onConfirm: ([ago = 0, chosen = 0]) => cash.choose({ year: thisYear - ago, month: chosen }),
    });
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("pointDetail.labelType")} />
      <View style={styles.selectors}>
        <Selector text={types[type] ?? ""} onPress={chooseType} />
        <Selector text={`${months[month]}, ${year}`} onPress={chooseMonth} />
      </View>
      {/* The selectors stay free: a choice need not wait for the last one. */}
      <View style={styles.list}>
        <PagedList
          pages={cash}
          data={items}
          emptyText={I18n.t("registration.no_result")}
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

const Selector = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" style={styles.selector} onPress={onPress}>
    <Text style={styles.chosen}>{text}</Text>
    <Text aria-hidden style={styles.dropDown}>
      {glyphs.dropDown}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  selectors: {
    ...lines.below,
    flexDirection: "row",
    justifyContent: "space-between",
    paddingHorizontal: 16,
    gap: 16,
  },
  selector: { flexShrink: 1, minHeight: 48, flexDirection: "row", alignItems: "center", gap: 6 },
  chosen: { ...looks.body, flexShrink: 1, color: colors.primary },
  dropDown: { ...glyphLook(14), color: colors.primary },
});
