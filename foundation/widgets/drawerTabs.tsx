import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";

import { I18n } from "../text/I18n";
import { Drawer } from "./drawer";
import { TopTabs, type TopTabsProps } from "./topTabs";

interface DrawerTabsProps<Name extends string> extends TopTabsProps<Name> {
  /** The current search for the list below. It replaces the tabs until it is cleared. */
  search?: { text: string; onClear: () => void };
  /** Called when the drawer opens or closes. */
  onDrawer?: () => void;
}

/**
 * The categories of a long list as a row of tabs, with a drawer that lists all of them. The drawer calls `onChoose`
 * even for the category that is chosen already.
 */
export function DrawerTabs<Name extends string>(props: DrawerTabsProps<Name>) {
  const { search, onDrawer, ...kinds } = props;
  const [isOpen, setOpen] = useState(false);
  const turnDrawer = (opens: boolean) => {
    setOpen(opens);
    onDrawer?.();
  };
  if (search) {
    return (
      <View style={styles.bar}>
        <Sign glyph="close" label={I18n.t("common.cancel")} onPress={search.onClear} />
        <View style={styles.tabs}>
          <TopTabs
            tabs={[{ name: "search", text: search.text }]}
            chosen="search"
            onChoose={search.onClear}
          />
        </View>
      </View>
    );
  }
  const choose = (name: Name) => {
    turnDrawer(false);
    kinds.onChoose(name);
  };
  return (
    <View style={styles.bar}>
      <Sign glyph="menu" label={I18n.t("home.index.more")} onPress={() => turnDrawer(true)} />
      <View style={styles.tabs}>
        <TopTabs {...kinds} />
      </View>
      <Drawer visible={isOpen} onClose={() => turnDrawer(false)}>
        <View role="radiogroup">
          {kinds.tabs.map(({ name, text }) => (
            <Pressable
              key={name}
              role="radio"
              aria-checked={name === kinds.chosen}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              onPress={() => choose(name)}
            >
              <Text style={[looks.label, name === kinds.chosen && styles.chosen]}>{text}</Text>
            </Pressable>
          ))}
        </View>
      </Drawer>
    </View>
  );
}

interface SignProps {
  glyph: "menu" | "close";
  label: string;
  onPress: () => void;
}

const Sign = ({ glyph, label, onPress }: SignProps) => (
  <Pressable role="button" accessibilityLabel={label} style={styles.sign} onPress={onPress}>
    <Text style={styles.glyph}>{glyphs[glyph]}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  bar: { flexDirection: "row" },
  tabs: { flex: 1 },
  sign: { ...lines.below, width: 50, alignItems: "center", justifyContent: "center" },
  glyph: { ...glyphLook(20), color: colors.primary },
  row: { minHeight: 44, justifyContent: "center", paddingHorizontal: 16, paddingVertical: 8 },
  pressed: { backgroundColor: colors.tint },
  chosen: { ...looks.bold, color: colors.primary },
});
