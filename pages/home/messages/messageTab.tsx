import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { usePages } from "#/foundation/api/usePages";
import { useMemberTraits } from "#/foundation/member/traits";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { Loading } from "#/foundation/widgets/loading";
import { PagedList } from "#/foundation/widgets/pagedList";
import { scaleSizeW } from "#/platform/screen";

import { asRow, type InboxRow, inboxTabs, unreadFirst } from "./inbox";
import { loadMessages, markRead, storeUnread } from "./readMarks";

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
      if (!member) return { rows: [], unread: undefined };
      const kind = inboxTabs[index]?.kind ?? "";
      const { messages, unread } = await loadMessages(member, { kind, page, perPage: pageSize });
      return { rows: messages.map(asRow), unread };
    },
    keyOf: ({ id }) => id,
    onPage: ({ unread }, page) => {
      if (unread && page === 0) storeUnread(unread);
    },
    onReturn: "refresh",
    isShown,
  });

  const open = (row: InboxRow) => {
    navigation.navigate("messageContent", { item: row });
    if (row.read) return;
    markRead(row);
    messages.changeRows((rows) =>
      rows.map((other) => (other.id === row.id ? { ...other, read: true } : other)),
    );
  };

  return (
    <>
      <PagedList
        pages={messages}
        data={unreadFirst(messages.rows)}
        renderItem={({ item }) => <MessageRow row={item} onPress={open} />}
      />
      {coversLoadingMessages && messages.underWay !== undefined && <Loading />}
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
        {!row.read && <View style={styles.dot} />}
      </View>
      <View style={styles.texts}>
        <Text style={[looks.body, row.read && styles.readTitle]}>{row.title}</Text>
        <Text style={styles.time}>{row.time}</Text>
      </View>
    </Pressable>
  );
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
