import { NavigationContext } from "@react-navigation/native";
import { Fragment, useContext, useEffect, useEffectEvent } from "react";
import { View, type ViewProps } from "react-native";

import { announce, liveRegion } from "#/platform/announce";

import { unseen } from "../looks/unseen";
import { Text } from "./text";

interface LiveRegionProps extends ViewProps {
  /** The message that is in it now. Phones have to be told. */
  text?: string;
  /** Counts how often the message was given. Each further time screen readers say it again. */
  times?: number;
}

/**
 * Screen readers announce what appears in it, wherever the focus is. Render it before there is a message: browsers ignore
 * a region that appears together with its message.
 */
export function LiveRegion({ text, times, children, ...view }: LiveRegionProps) {
  const navigation = useContext(NavigationContext);
  const say = useEffectEvent((message: string) => {
    // Not what happens on a page that another one covers.
    if (navigation?.isFocused() ?? true) announce(message);
  });
  useEffect(() => {
    if (text) say(text);
  }, [text, times]);
  return (
    <View {...liveRegion} {...view}>
      <Fragment key={times}>{children}</Fragment>
    </View>
  );
}

/** For listeners only: says what everybody else sees at a glance. Render it before there is a text, too. */
export const Announcement = ({ text, times }: Pick<LiveRegionProps, "text" | "times">) => (
  <LiveRegion
    text={text}
    times={times}
    // Phones have been told already. Browsers ignore both properties.
    accessibilityElementsHidden
    importantForAccessibility="no-hide-descendants"
    style={unseen}
  >
    {text ? <Text>{text}</Text> : null}
  </LiveRegion>
);
