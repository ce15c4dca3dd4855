import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useEffectEvent } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";

import { announce, liveRegion } from "#/platform/announce";

import { Text } from "./text";

interface LiveRegionProps extends ViewProps {
  /** The message that is in it now. Phones have to be told. */
  text?: string;
}

/**
 * Screen readers announce what appears in it, wherever the focus is. Render it before there is a message: browsers ignore
 * a region that appears together with its message.
 */
export function LiveRegion({ text, ...view }: LiveRegionProps) {
  const navigation = useContext(NavigationContext);
  const say = useEffectEvent((message: string) => {
    // Not what happens on a page that another one covers.
    if (navigation?.isFocused() ?? true) announce(message);
  });
  useEffect(() => {
    if (text) say(text);
  }, [text]);
  return <View {...liveRegion} {...view} />;
}

/** For listeners only: says what everybody else sees at a glance. Render it before there is a text, too. */
export const Announcement = ({ text }: { text?: string }) => (
  <LiveRegion
    text={text}
    // Phones have been told already. Browsers ignore both properties.
    accessibilityElementsHidden
    importantForAccessibility="no-hide-descendants"
    style={styles.unseen}
  >
    {text ? <Text>{text}</Text> : null}
  </LiveRegion>
);

const styles = StyleSheet.create({
  unseen: { position: "absolute", width: 1, height: 1, overflow: "hidden" },
});
