import type { BottomTabBarProps, BottomTabNavigationOptions } from "@react-navigation/bottom-tabs";
import { Animated, Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { textSize } from "#/common/looks/text";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { ConnectivityIcon } from "#/connectivity-module";
import type { TabName } from "#/foundation/navigation/routeParams";
import { I18n } from "#/foundation/text/I18n";
import { Path, Svg } from "#/platform/drawing";

/** The outlines stand on a grid of 24 by 24. */
const tabs = {
  Home: {
    label: "bottomTabNavigator.home",
    outline: "M3 11L12 3.5L21 11V20.5H14.5V14H9.5V20.5H3Z",
  },
  myBuddy: {
    label: "landing.more.follow_us",
    outline:
      "M12 3A4.5 4.5 0 1 1 12 12A4.5 4.5 0 1 1 12 3ZM2.5 21C2.5 17 5.5 14.5 8.5 14.5L12 18.5L15.5 14.5C18.5 14.5 21.5 17 21.5 21Z",
  },
  moreFunction: {
    label: "home.index.more",
    outline: "M3 3H10V10H3ZM14 3H21V10H14ZM3 14H10V21H3ZM14 14H21V21H14Z",
  },
  IoT: { label: "bottomTabNavigator.connected_tools", outline: undefined },
  Setting: { label: "bottomTabNavigator.settings", outline: cogWheel() },
} as const satisfies Record<TabName, object>;

function cogWheel(): string {
  const point = (radius: number, degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${(12 + radius * Math.cos(angle)).toFixed(2)} ${(12 + radius * Math.sin(angle)).toFixed(2)}`;
  };
  const teeth = Array.from({ length: 8 }, (_, at) => {
    const middle = at * 45;
    return [
      point(7.3, middle - 14),
      point(9.8, middle - 9),
      point(9.8, middle + 9),
      point(7.3, middle + 14),
    ];
  });
  return `M${teeth.flat().join("L")}ZM12 8.8A3.2 3.2 0 1 1 12 15.2A3.2 3.2 0 1 1 12 8.8Z`;
}

/** Long words need smaller letters. */
const labelSizes: Readonly<Record<string, number>> = { te: 8, vi: 8, pt: 10 };

interface HomeTabBarProps extends Pick<BottomTabBarProps, "state" | "navigation"> {
  /** A page that needs the whole screen hides the bar. */
  style?: BottomTabNavigationOptions["tabBarStyle"];
}

export function HomeTabBar({ state, navigation, style }: HomeTabBarProps) {
  const fontSize = textSize(labelSizes[I18n.locale] ?? 11);

  const press = (key: string, name: string, isFocused: boolean) => {
    const event = navigation.emit({ type: "tabPress", target: key, canPreventDefault: true });
    if (!isFocused && !event.defaultPrevented) navigation.navigate(name);
  };

  return (
    <Animated.View role="tablist" style={[styles.bar, style]}>
      {state.routes.map(({ key, name }, at) => {
        const isFocused = state.index === at;
        const color = isFocused ? colors.primary : colors.quietText;
        const { label, outline } = tabs[name as TabName];
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={isFocused}
            style={styles.tab}
            onPress={() => press(key, name, isFocused)}
          >
            <View style={[styles.mark, isFocused && styles.focused]} />
            <View style={styles.icon}>
              {outline ? (
                <Svg viewBox="0 0 24 24" width={18} height={18}>
                  <Path
                    d={outline}
                    fill="none"
                    stroke={color}
                    strokeWidth={1.6}
                    strokeLinejoin="round"
                  />
                </Svg>
              ) : (
                <ConnectivityIcon width={16} height={18} color={color} />
              )}
            </View>
            <AdjustLabel text={I18n.t(label)} style={[styles.label, { color, fontSize }]} />
          </Pressable>
        );
      })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { ...lines.above, flexDirection: "row", backgroundColor: colors.ground },
  tab: { flex: 1, minHeight: 54, alignItems: "center" },
  mark: { width: "60%", height: 2 },
  focused: { backgroundColor: colors.primary },
  icon: { height: 30, justifyContent: "center" },
  label: { textAlign: "center", textTransform: "capitalize" },
});
