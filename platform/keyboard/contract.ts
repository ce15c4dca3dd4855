import type { ReactNode } from "react";
import type { ScrollViewProps, StyleProp, ViewStyle } from "react-native";

export interface Keyboard {
  hide(): void;
  /** Tells its height whenever it opens, and 0 when it closes; returns what ends that. */
  watch(changed: (height: number) => void): () => void;
}

/** Shrinks by the keyboard's height, so that what stands at its bottom stays in sight. */
export interface KeyboardSpaceProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A scroll view that keeps the focused input above the keyboard. */
export type KeyboardScrollProps = ScrollViewProps;
