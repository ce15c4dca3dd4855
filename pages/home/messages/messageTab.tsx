import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "../../../assets/icons/glyphs";
import { messageApi } from "../../../foundation/api/messages";
import { useMemberTraits } from "../../../foundation/member/traits";
import { useAppNavigation } from "../../../foundation/navigation/useAppNavigation";
import { appActions } from "../../../foundation/store/actions";
import { mainStore } from "../../../foundation/store/mainStore";
import { glyphLook, looks } from "../../../common/looks/text";
import { colors } from "../../../common/looks/colors";
import { lines } from "../../../common/looks/lines";
import { I18n } from "../../../foundation/text/I18n";
import { Loading } from "../../../foundation/widgets/loading";
import { Text } from "../../../common/widgets/text";
import { flingProps } from "../../../platform/fling";
import { PullToRefresh } from "../../../platform/refresh";
import { scaleSizeW } from "../../../platform/screen";
import { countsAfterReading, type InboxRow, inboxTabs, withPage, withRead } from "./inbox";

const pageSize = 20;

interface MessageTabProps {
  index: number;
  isShown: boolean;
}

/** The messages of one kind, newest first below the unread ones. */
export function MessageTab({ index, isShown }: MessageTabProps) {
  const navigation = useAppNavigation();
  const { coversLoadingMessages } = useMemberTraits();
  const { rows, state, load, markRead } = useMessages(index);
  const [isPulled, setPulled] = useState(false);
  const [fling] = useState(newFlingMark);
  const atEnd = useRef<ReturnType<typeof setTimeout>>(undefined);

  useFocusEffect(
    useCallback(() => {
      if (isShown) void load("refresh");
    }, [isShown, load]),
  );
  useEffect(() => () => clearTimeout(atEnd.current), []);

  const pull = async () => {
    setPulled(true);
    await load("refresh");
    setPulled(false);
  };
  /** A list that is short enough to show its end at once must not load page after page by itself. */
  const reachEnd = () => {
    clearTimeout(atEnd.current);
    atEnd.current = setTimeout(() => {
      if (fling.take()) void load("next");
    }, 100);
  };
  const open = (row: InboxRow) => {
    navigation.navigate("messageContent", { item: row });
    markRead(row);
  };

  return (
    <>
      <FlatList
        data={rows}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <MessageRow row={item} onPress={open} />}
        ListEmptyComponent={
          state === "loading" ? null : <Text style={styles.none}>{I18n.t(nothing[state])}</Text>
        }
        refreshControl={<PullToRefresh refreshing={isPulled} onRefresh={() => void pull()} />}
        onEndReachedThreshold={0.1}
        onEndReached={reachEnd}
        {...fling.props}
      />
      {coversLoadingMessages && state === "loading" && <Loading />}
    </>
  );
}

/** What an empty list says. */
const nothing = { loaded: "registration.no_result", failed: "common.network_error" } as const;

/** Remembers that the member has flung the list, until somebody asks. */
function newFlingMark() {
  let isSet = false;
  return {
    props: flingProps(() => {
      isSet = true;
    }),
    take() {
      const wasSet = isSet;
      isSet = false;
      return wasSet;
    },
  };
}

function MessageRow({ row, onPress }: { row: InboxRow; onPress: (row: InboxRow) => void }) {
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={() => onPress(row)}
    >
      <View>
        <Text style={[styles.glyph, row.read && styles.readGlyph]}>
          {row.read ? glyphs.mailRead : glyphs.mailUnread}
        </Text>
        {!row.read && <View testID="unread" style={styles.dot} />}
      </View>
      <View style={styles.texts}>
        <Text style={[looks.body, row.read && styles.readTitle]}>{row.title}</Text>
        <Text style={styles.time}>{row.time}</Text>
      </View>
    </Pressable>
  );
}

function useMessages(tabIndex: number) {
  const [rows, setRows] = useState<readonly InboxRow[]>([]);
  const [state, setState] = useState<"loading" | "loaded" | "failed">("loading");
  const nextPage = useRef(0);
  const isBusy = useRef(false);

  const load = useCallback(
    async (which: "refresh" | "next") => {
      const { consumerInfo } = mainStore.getState().login;
      if (isBusy.current || !consumerInfo) return;
      isBusy.current = true;
      setState("loading");
      const page = which === "refresh" ? 0 : nextPage.current;
      try {
        const { data } = await messageApi.getServiceMessageList({
          msgType: inboxTabs[tabIndex]?.kind ?? "",
          userId: consumerInfo.id,
          userType: "CONSUMER",
          country: consumerInfo.country,
          language: I18n.locale,
          page,
          perPage: pageSize,
        });
        nextPage.current = page + 1;
        if (page === 0) storeCounts(data.summaryInfo, tabIndex);
        setRows((old) => withPage(which === "refresh" ? [] : old, data.dataList ?? []));
        setState("loaded");
      } catch {
        // The HTTP client has told the log. The list stays, and the next focus or pull tries again.
        setState("failed");
      } finally {
        isBusy.current = false;
      }
    },
    [tabIndex],
  );

  const markRead = (row: InboxRow) => {
    setRows((old) => withRead(old, row.id));
    if (row.status === "N") void tellRead(row, tabIndex);
  };

  return { rows, state, load, markRead };
}

type Summary = Awaited<ReturnType<typeof messageApi.getServiceMessageList>>["data"]["summaryInfo"];

function storeCounts(summary: Summary, tabIndex: number): void {
  const { totalNum: total, systemNum, marketingNum, serviceNum } = summary;
  if (total === mainStore.getState().global.unreadList.total) return;
  const counts = { total, system: systemNum, marketing: marketingNum, service: serviceNum };
  mainStore.dispatch(appActions.setUnreadList({ ...counts, tabIndex }));
}

/** The badge of the home page follows at once, the counts of the tabs when the back end knows. */
async function tellRead(row: InboxRow, tabIndex: number): Promise<void> {
  const { unreadMessageAmount } = mainStore.getState().login;
  mainStore.dispatch(appActions.setUnreadMessageAmount(Math.max(0, unreadMessageAmount - 1)));
  try {
    await messageApi.updateServiceMessage(row.id, { status: "Y" });
  } catch {
    // The message is unread again at the next load.
    return;
  }
  const counts = countsAfterReading(mainStore.getState().global.unreadList, row);
  mainStore.dispatch(appActions.setUnreadList({ ...counts, tabIndex }));
}

const styles = StyleSheet.create({
  row: {
    ...lines.below,
    minHeight: 64,
    flexDirection: "row",
    gap: scaleSizeW(14),
    paddingHorizontal: scaleSizeW(20),
    paddingVertical: 12,
  },
  pressed: { backgroundColor: colors.tint },
  none: { ...looks.body, padding: 32, color: colors.quietText, textAlign: "center" },
  glyph: { ...glyphLook(24), color: colors.primary },
  readGlyph: { color: colors.off },
  dot: {
    position: "absolute",
    top: -2,
    right: -3,
    width: 9,
    height: 9,
    borderRadius: 5,
    backgroundColor: colors.danger,
  },
  texts: { flex: 1, gap: 4 },
  readTitle: { color: colors.faintText },
  time: { ...looks.hint, color: colors.faintText },
});
