import type { ReactNode } from "react";
import type {
  ScrollViewProps,
  StyleProp,
  TextInputProps,
  TextStyle,
  ViewProps,
  ViewStyle,
} from "react-native";

export interface Keyboard {
  hide(): void;
  /** Tells its height whenever it opens, and 0 when it closes; returns what ends that. */
  watch(changed: (height: number) => void): () => void;
  /** Whether keys have brought the focus to where it is, and not a finger. */
  hasFocus(): boolean;
}

/** Shrinks by the keyboard's height, so that what stands at its bottom stays in sight. */
export interface KeyboardSpaceProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A scroll view that keeps the focused input above the keyboard. */
export type KeyboardScrollProps = ScrollViewProps;

/** For each of many rows in a view that scrolls: the Tab key passes over them, and the arrow keys move the view. */
export type RowOfMany = Pick<ViewProps, "tabIndex">;

interface Options {
  rows: readonly string[];
  chosen: number;
  choose: (row: number) => void;
}

/**
 * For the view around rows with the role "option": no role that says so is known to every platform. VoiceOver takes it for
 * one thing that is turned, like the phone's own wheels, as it would scroll to another choice on its way through the rows.
 */
export type ListOfOptions = (
  options: Options,
) => Pick<
  ViewProps,
  "role" | "accessible" | "accessibilityRole" | "accessibilityValue" | "onAccessibilityAction"
>;

/** For an input of what nobody finds in a dictionary: suggestions would replace it. */
export type LettersAndDigits = Pick<TextInputProps, "keyboardType" | "autoCorrect" | "spellCheck">;

/** Belongs to the style of each input, behind its look. */
export type TypedText = Pick<TextStyle, "lineHeight">;
