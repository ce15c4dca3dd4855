import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";

import { glyphs } from "../../assets/icons/glyphs";
import { colors } from "../../common/looks/colors";
import { glyphLook, looks } from "../../common/looks/text";
import { I18n } from "../text/I18n";

import { Text } from "../../common/widgets/text";

interface TabBarProps {
  values?: readonly string[];
  selectedIndex?: number;
  /** The bar does not change its tab by itself. */
  onTabPress?: (index: number) => void;
  badges?: readonly (string | number | undefined)[];
  borderRadius?: number;
  textNumberOfLines?: number;
  allowFontScaling?: boolean;
  accessible?: boolean;
  accessibilityLabels?: readonly string[];
  testIDs?: readonly string[];

  // Each comes after the built-in style of the same role.
  tabsContainerStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  activeTabStyle?: StyleProp<ViewStyle>;
  tabTextStyle?: StyleProp<TextStyle>;
  activeTabTextStyle?: StyleProp<TextStyle>;
  tabBadgeContainerStyle?: StyleProp<ViewStyle>;
  activeTabBadgeContainerStyle?: StyleProp<ViewStyle>;
  tabBadgeStyle?: StyleProp<TextStyle>;
  activeTabBadgeStyle?: StyleProp<TextStyle>;
}

export function SegmentedControlTab(props: TabBarProps) {
  const { values = ["One", "Two", "Three"], borderRadius = 5, tabsContainerStyle } = props;
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={[styles.bar, { borderRadius }, tabsContainerStyle]}
    >
      {values.map((text, index) => (
        <Tab
          key={index}
          {...props}
          text={text}
          index={index}
          isLast={index === values.length - 1}
        />
      ))}
    </ScrollView>
  );
}

function Tab(props: TabBarProps & { text: string; index: number; isLast: boolean }) {
  const { text, index, isLast, selectedIndex = 0, onTabPress, badges = [] } = props;
  const { textNumberOfLines = 1, allowFontScaling = true, accessible = true } = props;
  const isActive = index === selectedIndex;
  const badge = badges[index];
  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      accessible={accessible}
      accessibilityLabel={props.accessibilityLabels?.[index] ?? text}
      testID={props.testIDs?.[index]}
      style={[
        styles.tab,
        index === 0 && styles.first,
        isLast && styles.last,
        props.tabStyle,
        isActive && [styles.active, props.activeTabStyle],
      ]}
      onPress={() => {
        if (!isActive) onTabPress?.(index);
      }}
    >
      {text === I18n.t("productCatalogue.hot") && <Text style={styles.hot}>{glyphs.hot}</Text>}
      <Text
        allowFontScaling={allowFontScaling}
        numberOfLines={textNumberOfLines}
        style={[
          styles.text,
          props.tabTextStyle,
          isActive && [styles.activeText, props.activeTabTextStyle],
        ]}
      >
        {text}
      </Text>
      {badge ? (
        <View
          style={[
            styles.badge,
            props.tabBadgeContainerStyle,
            isActive && [styles.activeBadge, props.activeTabBadgeContainerStyle],
          ]}
        >
          <Text
            allowFontScaling={allowFontScaling}
            style={[
              styles.badgeText,
              props.tabBadgeStyle,
              isActive && [styles.activeBadgeText, props.activeTabBadgeStyle],
            ]}
          >
            {badge}
          </Text>
        </View>
      ) : null}
    </Pressable>
  );
}

const blue = "#007AFF";

const styles = StyleSheet.create({
  bar: { flexGrow: 0, borderWidth: 1, borderColor: blue, overflow: "hidden" },
  tab: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 12,
    borderLeftWidth: 1,
    borderColor: blue,
    backgroundColor: colors.ground,
  },
  first: { borderLeftWidth: 0, borderTopWidth: 0 },
  last: { marginRight: 20 },
  active: { backgroundColor: blue },
  text: { ...looks.label, color: blue },
  activeText: { color: colors.onDark },
  hot: { ...glyphLook(15), color: colors.danger, marginRight: 2 },
  badge: {
    marginLeft: 5,
    paddingHorizontal: 5,
    borderRadius: 20,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "red",
  },
  activeBadge: { backgroundColor: colors.ground },
  badgeText: { ...looks.bold, color: colors.onDark, fontSize: 11 },
  activeBadgeText: { color: colors.text },
});
