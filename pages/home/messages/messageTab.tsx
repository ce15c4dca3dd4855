import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "../../../assets/icons/glyphs";
import { messageApi } from "../../../foundation/api/messages";
import { useAppSelector } from "../../../foundation/store/hooks";
import { PagedList } from "../../../foundation/widgets/pagedList";
import { usePages } from "../../../foundation/api/usePages";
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
import { scaleSizeW } from "../../../platform/screen";
import { asRow, countsAfterReading, type InboxRow, inboxTabs, unreadFirst } from "./inbox";

const pageSize = 20;

interface MessageTabProps {
  index: number;
  isShown: boolean;
}

/** The messages of one kind, newest first below the unread ones. */
export function MessageTab({ index, isShown }: MessageTabProps) {
  const navigation = useAppNavigation();
  const { coversLoadingMessages } = useMemberTraits();
  const member = useAppSelector(({ login }) => login.consumerInfo);
  const messages = usePages({
    load: async (_choice, page) => {
      if (!member) return { rows: [], summary: undefined };
      const { data } = await messageApi.getServiceMessageList({
        msgType: inboxTabs[index]?.kind ?? "",
        userId: member.id,
        userType: "CONSUMER",
        country: member.country,
        language: I18n.locale,
        page,
        perPage: pageSize,
      });
      return { rows: (data.dataList ?? []).map(asRow), summary: data.summaryInfo };
    },
    keyOf: ({ id }) => id,
    onPage: ({ summary }, page) => {
      if (summary && page === 0) storeCounts(summary, index);
    },
    onReturn: "refresh",
    isShown,
  });

  const open = (row: InboxRow) => {
    navigation.navigate("messageContent", { item: row });
    if (row.read) return;
    messages.changeRows((rows) =>
      rows.map((other) => (other.id === row.id ? { ...other, read: true } : other)),
    );
    void tellRead(row, index);
  };

  return (
    <>
      <PagedList
        pages={messages}
        data={unreadFirst(messages.rows)}
        renderItem={({ item }) => <MessageRow row={item} onPress={open} />}
        emptyText={I18n.t("registration.no_result")}
      />
      {coversLoadingMessages && messages.underWay && <Loading />}
    </>
  );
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

type Summary = NonNullable<
  Awaited<ReturnType<typeof messageApi.getServiceMessageList>>["data"]["summaryInfo"]
>;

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
