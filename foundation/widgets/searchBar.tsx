import { Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { TextInput, type TextInputProps } from "#/common/widgets/textInput";

import { I18n } from "../text/I18n";
import { CloseButton } from "./closeButton";
import { SearchIcon } from "./icons";

interface SearchBarProps extends Pick<TextInputProps, "clean" | "autoFocus" | "maxLength"> {
  text: string;
  placeholder: string;
  onChange: (text: string) => void;
  /** Called for the keyboard's search key. */
  onSubmit?: () => void;
  /** Adds a button that cancels the search. */
  onCancel?: () => void;
}

/** An input to search a list, over the whole width. A long text or placeholder wraps to a second line. */
export function SearchBar(props: SearchBarProps) {
  const { text, placeholder, onChange, onSubmit, onCancel, clean, autoFocus, maxLength } = props;
  return (
    <View accessibilityRole="search" style={styles.bar}>
      <Loupe />
      <TextInput
        multiline
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.faintText}
        autoCorrect={false}
        enterKeyHint="search"
        submitBehavior="blurAndSubmit"
        style={styles.field}
        value={text}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
        // Phones' keyboards add a blank to each word that they suggest.
        clean={(typed) => (clean?.(typed) ?? typed).trim()}
        {...{ autoFocus, maxLength }}
      />
      {text !== "" && <CloseButton size={20} onPress={() => onChange("")} />}
      {onCancel && (
        <Pressable role="button" style={styles.cancel} onPress={onCancel}>
          <Text style={styles.cancelText}>{I18n.t("common.cancel")}</Text>
        </Pressable>
      )}
    </View>
  );
}

/** Looks like a search bar, and opens a page for searching. */
export const SearchLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" style={styles.bar} onPress={onPress}>
    <Loupe />
    <Text style={[styles.field, styles.linkText]}>{text}</Text>
  </Pressable>
);

const Loupe = () => <SearchIcon width={22} height={22} fill={colors.faintText} />;

const styles = StyleSheet.create({
  bar: {
    minHeight: 50,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 16,
    backgroundColor: colors.card,
  },
  field: { ...looks.body, flex: 1, paddingHorizontal: 10, paddingVertical: 13 },
  linkText: { color: colors.faintText },
  cancel: { minWidth: 48, minHeight: 48, justifyContent: "center", paddingHorizontal: 16 },
  cancelText: { ...looks.label, color: colors.primary },
});
