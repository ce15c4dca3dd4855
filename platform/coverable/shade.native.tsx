import { useEffect, useEffectEvent, useRef } from "react";
import { type HostInstance, Keyboard, TextInput, View } from "react-native";

import { quickMs, type ShadeProps } from "./contract";

const shades = new Set<HostInstance>();

const covers = (shade: HostInstance, view: HostInstance) =>
  Boolean(shade.parentElement?.contains(view)) && !shade.contains(view);

/** For a view around all pages. Android's keys and screen reader press what they have reached, even below a shade. */
export const shadedPresses = {
  onClickCapture(press: { target: HostInstance; stopPropagation: () => void }) {
    if ([...shades].some((shade) => covers(shade, press.target))) press.stopPropagation();
  },
};

/**
 * What it covers can't be pressed, but can still be read out: the views beside it belong to others, and React Native may
 * keep one hidden for good if it was hidden from here.
 */
export function Shade({ isPageInFront, ...view }: ShadeProps) {
  const shade = useRef<View>(null);
  const returnFocus = useEffectEvent((input: HostInstance) => {
    if (isPageInFront() && input.isConnected && !TextInput.State.currentlyFocusedInput())
      input.focus();
  });
  useEffect(() => {
    const { current: own } = shade;
    if (!own) return undefined;
    shades.add(own);
    let left: HostInstance | undefined;
    // What is typed on an open keyboard would still change the page.
    const leaveInput = () => {
      const input = TextInput.State.currentlyFocusedInput();
      if (!input || !covers(own, input)) return;
      left = input;
      input.blur();
    };
    let opening: { remove: () => void } | undefined;
    const start = setTimeout(() => {
      leaveInput();
      opening = Keyboard.addListener("keyboardDidShow", leaveInput);
    }, quickMs);
    return () => {
      shades.delete(own);
      clearTimeout(start);
      opening?.remove();
      if (left) setTimeout(returnFocus, 0, left);
    };
  }, []);
  return <View ref={shade} {...view} />;
}
