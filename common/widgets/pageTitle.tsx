import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { pageTitle } from "#/platform/pageTitle";

import { useIsScreenFocused } from "../overlays/layers";

interface PageTitleProps {
  title: string;
  style?: StyleProp<ViewStyle>;
  /** The title as it is drawn. */
  children: ReactNode;
}

/** Wraps the title in a page's bar, and tells screen readers which page has opened. */
export function PageTitle({ title, style, children }: PageTitleProps) {
  const heading = useRef<View>(null);
  const isFocused = useIsScreenFocused();
  useEffect(() => (isFocused && title ? pageTitle.show(title) : undefined), [isFocused, title]);
  const arrive = useEffectEvent(() =>
    isFocused && title && heading.current ? pageTitle.takeFocus(heading.current) : undefined,
  );
  useEffect(() => arrive(), []);

  if (!title) return <View style={style}>{children}</View>;
  return (
    <View ref={heading} accessible role="heading" tabIndex={-1} style={[styles.unmarked, style]}>
      {children}
    </View>
  );
}

// No focus ring: the focus only marks where reading starts, and the title can't be pressed.
const styles = StyleSheet.create({ unmarked: { outlineStyle: "solid", outlineWidth: 0 } });
