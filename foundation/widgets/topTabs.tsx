import { type ReactNode, useCallback, useEffect, useRef, useState } from "react";
import { type LayoutRectangle, Pressable, ScrollView, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { motion } from "#/platform/motion";

export interface TopTab<Name extends string> {
  name: Name;
  text: string;
  /** Shown before the text, in red. */
  glyph?: string;
}

export interface TopTabsProps<Name extends string> {
  tabs: readonly TopTab<Name>[];
  chosen: Name;
  /** Not called for the tab that is chosen already. */
  onChoose: (name: Name) => void;
}

/** A row of tabs that scrolls if necessary. The chosen one is always visible. */
export function TopTabs<Name extends string>({ tabs, chosen, onChoose }: TopTabsProps<Name>) {
  const row = useRef<ScrollView>(null);
  const width = useRef(0);
  const places = useRef(new Map<Name, LayoutRectangle>());

  const bringIntoSight = useCallback(
    (animated: boolean) => {
      const place = places.current.get(chosen);
      if (!place) return;
      const x = Math.max(0, place.x + (place.width - width.current) / 2);
      row.current?.scrollTo({ x, animated: animated && !motion.reduced() });
    },
    [chosen],
  );
  useEffect(() => bringIntoSight(true), [bringIntoSight]);

  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.tabs}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
        bringIntoSight(false);
      }}
    >
      {tabs.map(({ name, text, glyph }) => {
        const isChosen = name === chosen;
        return (
          <Pressable
            key={name}
            role="tab"
            aria-selected={isChosen}
            accessibilityLabel={text}
            style={[styles.tab, isChosen && styles.chosen]}
            onLayout={({ nativeEvent }) => {
              places.current.set(name, nativeEvent.layout);
              if (isChosen) bringIntoSight(false);
            }}
            onPress={() => {
              if (!isChosen) onChoose(name);
            }}
          >
            {glyph !== undefined && <Text style={styles.glyph}>{glyph}</Text>}
            <Text style={[styles.text, isChosen && styles.chosenText]}>{text}</Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

interface TabPagesProps<Name extends string> {
  tabs: readonly TopTab<Name>[];
  /** Renders the page of a tab. */
  children: (name: Name, isShown: boolean) => ReactNode;
}

/** Tabs with a page each. A page is rendered when its tab is first chosen, and then kept behind the others. */
export function TabPages<Name extends string>({ tabs, children }: TabPagesProps<Name>) {
  const [opened, setOpened] = useState<readonly (Name | undefined)[]>([tabs[0]?.name]);
  const [chosen, setChosen] = useState(tabs[0]?.name);
  if (chosen === undefined) return null;
  const choose = (name: Name) => {
    setChosen(name);
    if (!opened.includes(name)) setOpened([...opened, name]);
  };
  return (
    <>
      <TopTabs tabs={tabs} chosen={chosen} onChoose={choose} />
      {tabs.map(
        ({ name }) =>
          opened.includes(name) && (
            <View key={name} style={name === chosen ? styles.page : styles.behind}>
              {children(name, name === chosen)}
            </View>
          ),
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bar: { ...lines.below, flexGrow: 0, flexShrink: 0 },
  tabs: { flexGrow: 1 },
  tab: {
    flexGrow: 1,
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    paddingHorizontal: 12,
    borderBottomWidth: 3,
    borderBottomColor: "transparent",
  },
  chosen: { borderBottomColor: colors.primary },
  text: { ...looks.label, color: colors.quietText },
  chosenText: { ...looks.bold, color: colors.primary },
  glyph: { ...glyphLook(15), color: colors.danger },
  page: { flex: 1 },
  behind: { display: "none" },
});
