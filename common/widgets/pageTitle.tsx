import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { pageTitle } from "#/platform/pageTitle";

import { useIsScreenFocused } from "../overlays/layers";

interface PageTitleProps {
  title: string;
  /** Tells pages with the same title apart, for those who only hear it. */
  step?: string;
  style?: StyleProp<ViewStyle>;
  /** The title as it is drawn. */
  children: ReactNode;
}

/** Wraps the title in a page's bar, and tells screen readers which page has opened. */
export function PageTitle({ title, step, style, children }: PageTitleProps) {
  const name = step ? `${title}, ${step}` : title;
  const heading = useRef<View>(null);
  const isFocused = useIsScreenFocused();
  useEffect(() => (isFocused && name ? pageTitle.show(name) : undefined), [isFocused, name]);
  const arrive = useEffectEvent(() =>
    isFocused && name && heading.current ? pageTitle.takeFocus(heading.current) : undefined,
  );
  useEffect(() => arrive(), []);

  if (!name) return <View style={style}>{children}</View>;
  return (
    <View
      ref={heading}
      accessible
      role="heading"
      accessibilityLabel={name}
      tabIndex={-1}
      style={[styles.unmarked, style]}
    >
      {children}
    </View>
  );
}

// No focus ring: the focus only marks where reading starts, and the title can't be pressed.
const styles = StyleSheet.create({ unmarked: { outlineStyle: "solid", outlineWidth: 0 } });
