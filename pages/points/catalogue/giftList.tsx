import { useEffect, useMemo, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { eventCategoryObject, eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { giftApi, type GiftType } from "#/foundation/api/gifts";
import { singlePage, usePages } from "#/foundation/api/usePages";
import { allOf, useReply } from "#/foundation/api/useReply";
import type { GiftRow } from "#/foundation/member/gifts";
import { loadMembership } from "#/foundation/member/membership";
import { useMemberTraits } from "#/foundation/member/traits";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { showWheelPicker } from "#/foundation/overlays/wheelPicker";
import { appActions } from "#/foundation/store/actions";
import { useAppDispatch, useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { DrawerTabs } from "#/foundation/widgets/drawerTabs";
import { Loading } from "#/foundation/widgets/loading";
import { FailedRest } from "#/foundation/widgets/noRows";
import { longList, PagedList } from "#/foundation/widgets/pagedList";
import { SearchBar } from "#/foundation/widgets/searchBar";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { ExpiringNotices } from "../balance/expiringNotices";
import { useBalances } from "../balance/useBalances";
import { BalanceCard } from "./balanceCard";
import { GiftBox } from "./giftBox";
import { giftRowOf, type GiftSort, inOrder, isPricedByLevel, sorts } from "./giftRows";

const allTypes = "ALL";

/** The gifts that are on offer to the member now, at their own price. */
export function GiftList() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const member = useAppSelector(({ login }) => login.consumerInfo);
  const membershipLevel = useAppSelector(({ login }) => login.membershipInfo?.membershipLevel);
  const { hasMembershipLevels } = useMemberTraits();
  useEffect(() => {
    onTrackEvent(eventNameObject.my_points, { category: eventCategoryObject.homePage });
  }, []);

  const balances = useBalances();
  const { points, ambrilPoints } = balances;
  // The order form uses these to check whether the member can pay.
  useEffect(() => {
    dispatch(appActions.setPoints(points));
    dispatch(appActions.setAmbrilPoints(ambrilPoints));
  }, [dispatch, points, ambrilPoints]);
  const typesCall = useReply({
    about: member?.consumerTypeId,
    ask: loadTypes,
    isSilent: true,
  });
  const types = typesCall.reply;
  const besides = allOf(balances, typesCall);

  const gifts = usePages({
    choice: { type: allTypes, sort: "popular" as GiftSort, search: "" },
    load: async ({ type, sort, search }) => {
      const { data } = await giftApi.getGiftList({
        giftStatus: 1,
        country: member?.country ?? "",
        page: 0,
        perPage: 1000,
        targetUser: "CONSUMER",
        giftName: search,
        ...(sort === "popular" && { sortField: "consumedTimes" }),
        ...(type !== allTypes && { giftType: types?.find(({ id }) => String(id) === type)?.id }),
      });
      if (!data.dataList) throw new Error("The gifts have no list.");
      const now = Date.now();
      const asksForLevel =
        hasMembershipLevels &&
        membershipLevel === undefined &&
        data.dataList.some((record) => isPricedByLevel(record, now));
      const buyer = {
        consumerTypeId: member?.consumerTypeId,
        // If the level can't be loaded, the list fails as well, since its prices are unknown.
        ...(member && asksForLevel ? await loadMembership(member.id) : { membershipLevel }),
      };
      return singlePage(data.dataList.flatMap((record) => giftRowOf(record, buyer, now) ?? []));
    },
    keyOf: ({ item }) => item.id,
    keepsRows: true,
    onReturn: "refresh",
    isSilent: true,
  });
  const { type, sort, search } = gifts.choice;
  const chooseSort = (chosen: GiftSort) => {
    const choose = () => gifts.choose({ sort: chosen });
    // What the member can redeem depends on the balances.
    if (chosen === "redeem_limit") balances.whenKnown(choose);
    else choose();
  };
  const rows = useMemo(
    () => inOrder(gifts.rows, sort, { points, ambrilPoints }),
    [gifts.rows, sort, points, ambrilPoints],
  );

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle
        title={I18n.t("giftAndRedeem.title")}
        transactions={I18n.t("pointDetail.labelType")}
        transactionsAction={() => navigation.navigate("redeemHistory", { giftTypes: types ?? [] })}
      />
      <ExpiringNotices />
      <BalanceCard points={points} ambrilPoints={ambrilPoints} />
      {besides.failure && !gifts.failure && (
        <FailedRest failure={besides.failure} onRetry={besides.tryAgain} />
      )}
      <View style={styles.searchLine}>
        <Search searched={search} onSearch={(text) => gifts.choose({ search: text })} />
        <SortButton sort={sort} onChoose={chooseSort} />
      </View>
      {types && (
        <DrawerTabs
          tabs={[
            { name: allTypes, text: I18n.t("pointDetail.types.ALL") },
            ...types.map(({ id, value }) => ({ name: String(id), text: value })),
          ]}
          chosen={type}
          onChoose={(chosen) => gifts.choose({ type: chosen })}
        />
      )}
      <View style={styles.list}>
        <PagedList
          // The rows of another choice begin at the top.
          key={JSON.stringify(gifts.choice)}
          emptyText={I18n.t("common.no_more")}
          hasEndMark
          pages={{
            ...gifts,
            tryAgain: () => {
              besides.tryAgain();
              gifts.tryAgain();
            },
          }}
          {...longList}
          data={rows}
          keyExtractor={keyOf}
          renderItem={renderGift}
        />
        {gifts.isLoading && !besides.isPressed && <Loading />}
      </View>
      {besides.isPressed && <Loading />}
    </View>
  );
}

const keyOf = ({ item }: GiftRow) => String(item.id);
const renderGift = ({ item }: { item: GiftRow }) => <GiftBox row={item} />;

async function loadTypes(consumerTypeId: number): Promise<GiftType[]> {
  const { data } = (await giftApi.getGiftType("CONSUMER", consumerTypeId)).data;
  const name = ({ value }: GiftType) => value.toLowerCase();
  return [...(data ?? [])].sort((a, b) => (name(a) < name(b) ? -1 : name(a) > name(b) ? 1 : 0));
}

interface SearchProps {
  /** What the list below was searched for. */
  searched: string;
  onSearch: (text: string) => void;
}

/** Searches when the text is submitted or emptied. If a search fails, the field shows the former text again. */
function Search({ searched, onSearch }: SearchProps) {
  const [typed, setTyped] = useState<string>();
  const search = (text: string) => {
    setTyped(undefined);
    onSearch(text);
  };
  return (
    <View style={styles.search}>
      <SearchBar
        text={typed ?? searched}
        placeholder={I18n.t("giftAndRedeem.search_placeholder")}
        maxLength={15}
        onChange={(text) => (text === "" ? search("") : setTyped(text))}
        onSubmit={() => search(typed ?? searched)}
      />
    </View>
  );
}

interface SortButtonProps {
  sort: GiftSort;
  onChoose: (sort: GiftSort) => void;
}

function SortButton({ sort, onChoose }: SortButtonProps) {
  const choose = () => {
    showWheelPicker({
      title: I18n.t("giftAndRedeem.sort_by"),
      hidesTitle: true,
      columns: [sorts.map((name) => I18n.t(`giftAndRedeem.${name}`))],
      chosen: [sorts.indexOf(sort)],
      onConfirm: ([at = 0]) => onChoose(sorts[at] ?? sort),
    });
  };
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${I18n.t("giftAndRedeem.sort_by")} ${I18n.t(`giftAndRedeem.${sort}`)}`}
      style={styles.sort}
      onPress={choose}
    >
      <Text style={styles.sortText}>{I18n.t(`giftAndRedeem.${sort}`)}</Text>
      <Text aria-hidden style={styles.dropDown}>
        {glyphs.down}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  searchLine: { flexDirection: "row", backgroundColor: colors.card },
  search: { flex: 1 },
  sort: {
    maxWidth: "38%",
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 12,
  },
  sortText: { ...looks.label, flexShrink: 1, color: colors.primary },
  dropDown: { ...glyphLook(14), color: colors.primary },
  list: { flex: 1 },
});
