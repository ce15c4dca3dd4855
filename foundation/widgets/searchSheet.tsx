import { useState } from "react";
import { FlatList, Pressable, StyleSheet } from "react-native";

import { colors } from "../../common/looks/colors";
import { lines } from "../../common/looks/lines";
import { looks } from "../../common/looks/text";
import { FullSheet } from "../../common/overlays/sheet";
import { Text } from "../../common/widgets/text";
import { I18n } from "../text/I18n";

import { SearchBar } from "./searchBar";

interface SearchPanelProps {
  /** What can be found. Empty ones are left out. */
  names: readonly (string | null | undefined)[];
  onClose: () => void;
  /** Hears the name that was chosen when the sheet is closing already. */
  onChoose: (name: string) => void;
}

/** Finds a product, a segment or a bare-tool number among those of a list. */
export const SearchSheet = ({ visible, ...panel }: SearchPanelProps & { visible: boolean }) => (
  <FullSheet visible={visible} onClose={panel.onClose}>
    <SearchPanel {...panel} />
  </FullSheet>
);

function SearchPanel({ names, onClose, onChoose }: SearchPanelProps) {
  /** Nothing is offered until somebody has typed; who takes it all back sees every name. */
  const [typed, setTyped] = useState<string>();
  const found =
    typed === undefined
      ? []
      : names.filter((name): name is string =>
          Boolean(name?.toLowerCase().includes(typed.toLowerCase())),
        );
  return (
    <>
      <SearchBar
        autoFocus
        text={typed ?? ""}
        placeholder={I18n.t("myTools.segment_product_name")}
        onChange={setTyped}
        onCancel={onClose}
      />
      <FlatList
        data={found}
        keyExtractor={(name, at) => `${at} ${name}`}
        keyboardShouldPersistTaps="handled"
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
    </>
  );
}

const styles = StyleSheet.create({
  row: { ...lines.below, minHeight: 48, justifyContent: "center", paddingHorizontal: 16 },
  pressed: { backgroundColor: colors.tint },
});
