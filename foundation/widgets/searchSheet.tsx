import { useMemo, useState } from "react";
import { FlatList, Pressable, StyleSheet } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { FullSheet } from "#/common/overlays/sheet";
import { Announcement } from "#/common/widgets/liveRegion";
import { Text } from "#/common/widgets/text";

import { I18n } from "../text/I18n";
import { LoadingCircle } from "./loadingCircle";
import { NoRows } from "./noRows";
import { SearchBar } from "./searchBar";

interface SearchSheetProps {
  visible: boolean;
  /** The names to search. Empty ones are ignored. */
  names: readonly (string | null | undefined)[];
  /** More names are loading. */
  isWaiting?: boolean;
  /** Why names are missing. */
  failure?: string;
  onRetry?: () => void;
  onClose: () => void;
  /** Called with the chosen name while the sheet is closing. */
  onChoose: (name: string) => void;
}

/** Tools bear their bare-tool number in groups: 3 601 JH6 000. */
const letters = (text: string) => text.replaceAll(/\s/g, "").toLowerCase();

/** Searches the products, segments and bare-tool numbers of a list. It reopens with the last search. */
export function SearchSheet(props: SearchSheetProps) {
  const { visible, names, isWaiting, failure, onRetry, onClose, onChoose } = props;
  const [text, setText] = useState("");
  /**
   * The text that the results belong to. "Cancel" clears the input but keeps it. Undefined until something is typed.
   */
  const [sought, setSought] = useState<string>();
  const found = useMemo(() => {
    if (sought === undefined) return [];
    const part = letters(sought);
    return names.filter((name): name is string => Boolean(name && letters(name).includes(part)));
  }, [names, sought]);
  const isEmpty = !isWaiting && found.length === 0 && Boolean(sought || failure);
  return (
    <FullSheet visible={visible} onClose={onClose}>
      <SearchBar
        autoFocus
        text={text}
        placeholder={I18n.t("myTools.segment_product_name")}
        onChange={(typed) => {
          setText(typed);
          setSought(typed);
        }}
        onCancel={() => {
          setText("");
          onClose();
        }}
      />
      <Announcement text={isEmpty ? (failure ?? I18n.t("registration.no_result")) : undefined} />
      <FlatList
        // New results are a new list: that renders only the visible ones, from the first one on.
        key={sought}
        data={found}
        initialNumToRender={16}
        windowSize={5}
        getItemLayout={(_names, index) => ({ index, length: height, offset: index * height })}
        keyExtractor={(name, at) => `${at} ${name}`}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={
          isWaiting ? (
            <LoadingCircle style={styles.wait} />
          ) : isEmpty ? (
            <NoRows failure={failure} onRetry={onRetry} />
          ) : null
        }
        renderItem={({ item: name }) => (
          <Pressable
            role="button"
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            onPress={() => {
              onClose();
              onChoose(name);
            }}
          >
            <Text numberOfLines={1} style={looks.body}>
              {name}
            </Text>
          </Pressable>
        )}
      />
    </FullSheet>
  );
}

const height = 48;

const styles = StyleSheet.create({
  wait: { padding: 24 },
  row: { ...lines.below, height, justifyContent: "center", paddingHorizontal: 16 },
  pressed: { backgroundColor: colors.tint },
});
