import type { ReactNode, Ref } from "react";
import type {
  ScrollView,
  ScrollViewProps,
  StyleProp,
  TextInputProps,
  TextStyle,
  ViewProps,
  ViewStyle,
} from "react-native";

export interface Keyboard {
  hide(): void;
  /**
   * Calls the listener with the height whenever the keyboard opens, and with 0 when it closes; returns the unsubscribe
   * function.
   */
  watch(changed: (height: number) => void): () => void;
  /** Whether the focus was moved with the keyboard rather than a finger. */
  hasFocus(): boolean;
}

/** Shrinks by the keyboard's height, so that what is at its bottom stays visible. */
export interface KeyboardSpaceProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A scroll view that keeps the focused input above the keyboard. */
export type KeyboardScrollProps = ScrollViewProps & { ref?: Ref<ScrollView> };

/** For each of many rows in a scroll view: the Tab key skips them, and the arrow keys scroll. */
export type RowOfMany = Pick<ViewProps, "tabIndex">;

interface Options {
  rows: readonly string[];
  chosen: number;
  choose: (row: number) => void;
  /** The `id` of the chosen row's view. */
  chosenId: string;
}

/**
 * For the container of rows with the role "option": no role for it is known to every platform. To VoiceOver it is a single
 * adjustable element, like the phone's own wheels: moving through the rows would scroll, and so change the choice.
 */
export type ListOfOptions = (
  options: Options,
) => Pick<
  ViewProps,
  "role" | "accessible" | "accessibilityRole" | "accessibilityValue" | "onAccessibilityAction"
>;

/** For an input of codes and the like: autocorrection would replace what is typed. */
export type LettersAndDigits = Pick<TextInputProps, "keyboardType" | "autoCorrect" | "spellCheck">;

/** Add it to the style of each input, after its text style. */
export type TypedText = Pick<TextStyle, "lineHeight">;
