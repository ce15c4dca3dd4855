import { useMemo, useState } from "react";
import { ActivityIndicator, FlatList, Pressable, StyleSheet } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { FullSheet } from "#/common/overlays/sheet";
import { Text } from "#/common/widgets/text";

import { I18n } from "../text/I18n";
import { NoRows } from "./noRows";
import { SearchBar } from "./searchBar";

interface SearchSheetProps {
  visible: boolean;
  /** What can be found. Empty ones are left out. */
  names: readonly (string | null | undefined)[];
  /** Others are on their way. */
  isWaiting?: boolean;
  /** Why others are missing. */
  failure?: string;
  onRetry?: () => void;
  onClose: () => void;
  /** Hears the name that was chosen when the sheet is closing already. */
  onChoose: (name: string) => void;
}

/** Finds a product, a segment or a bare-tool number among those of a list. It opens as it was left. */
export function SearchSheet(props: SearchSheetProps) {
  const { visible, names, isWaiting, failure, onRetry, onClose, onChoose } = props;
  const [text, setText] = useState("");
  /** What the hits go by. "Cancel" empties the field and leaves them. Before the first key there are none. */
  const [sought, setSought] = useState<string>();
  const found = useMemo(() => {
    if (sought === undefined) return [];
    const part = sought.toLowerCase();
    return names.filter((name): name is string => Boolean(name?.toLowerCase().includes(part)));
  }, [names, sought]);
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
      <FlatList
        // Other hits are another list: only those in sight are drawn, from the first one on.
        key={sought}
        data={found}
        initialNumToRender={16}
        windowSize={5}
        getItemLayout={(_names, index) => ({ index, length: height, offset: index * height })}
        keyExtractor={(name, at) => `${at} ${name}`}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={
          isWaiting ? (
            <ActivityIndicator size="large" color={colors.primary} style={styles.wait} />
          ) : sought || failure ? (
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
