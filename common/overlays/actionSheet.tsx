import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { colors } from "../looks/colors";
import { lines } from "../looks/lines";
import { showLayer } from "./layers";
import { Sheet, SheetText } from "./sheet";

export interface ActionSheetOptions {
  title?: string;
  options: readonly string[];
  /** The entry that is set apart. A tap beside the sheet and the back key choose it, too. */
  cancelIndex: number;
  destructiveIndex?: number;
  /** Gets the index of the pressed entry once the sheet has begun to close. */
  onChoose: (index: number) => void;
}

/** Shows a list of choices at the bottom. Returns a function that closes it without a choice. */
export function showActionSheet(sheet: ActionSheetOptions): () => void {
  const { title, options, cancelIndex, destructiveIndex, onChoose } = sheet;
  const choose = (close: () => void, index: number) => {
    close();
    onChoose(index);
  };
  return showLayer(
    (close) => {
      const entry = (text: string, index: number) => (
        <Pressable
          key={index}
          role="button"
          onPress={() => choose(close, index)}
          style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
        >
          <SheetText color={index === destructiveIndex ? colors.danger : undefined}>
            {text}
          </SheetText>
        </Pressable>
      );
      return (
        <Sheet onDismiss={() => choose(close, cancelIndex)}>
          {title ? (
            <View style={styles.entry}>
              <SheetText color={colors.faintText}>{title}</SheetText>
            </View>
          ) : null}
          <ScrollView style={styles.list}>
            {options.map((text, index) => index !== cancelIndex && entry(text, index))}
          </ScrollView>
          <View style={styles.gap} />
          {options.map((text, index) => index === cancelIndex && entry(text, index))}
        </Sheet>
      );
    },
    (close) => choose(close, cancelIndex),
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  entry: {
    ...lines.above,
    minHeight: 52,
    paddingHorizontal: 20,
    paddingVertical: 10,
    justifyContent: "center",
  },
  pressed: { backgroundColor: colors.tint },
  gap: { height: 8, backgroundColor: colors.band },
});
