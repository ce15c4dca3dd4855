import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { type Rank, ScreenLayer } from "#/common/overlays/layers";
import { KeyboardSpace } from "#/platform/keyboard";
import { windowWidth } from "#/platform/screen";

import { ConnectivityColors } from "../vocabulary/palette";
import { margin, padding, TrlonTextStyles } from "./looks";
import {
  type ModalButtonProps,
  PrimaryButton,
  SecondaryButton,
  TertiaryButton,
} from "./modalButtons";

const buttonsByType = {
  primary: PrimaryButton,
  secondary: SecondaryButton,
  tertiary: TertiaryButton,
};

export interface ModalButton extends ModalButtonProps {
  /** "primary" when left out. */
  type?: keyof typeof buttonsByType;
}

interface TavikModalProps {
  children: ReactNode;
  /** From left to right. */
  buttons?: readonly ModalButton[];
  rank?: Rank;
  /** What the back key does; nothing when it is left out. */
  onBack?: () => void;
}

/**
 * The frame of the module's dialogs, open for as long as the page in front renders it. A touch beside it does nothing,
 * and neither does the back key without `onBack`.
 */
export const TavikModal = ({ children, buttons = [], rank, onBack }: TavikModalProps) => (
  <ScreenLayer rank={rank} onBack={onBack}>
    <KeyboardSpace>
      <View style={styles.window}>
        <View style={styles.modal}>
          <ScrollView style={styles.content} keyboardShouldPersistTaps="handled">
            {children}
          </ScrollView>
          {buttons.length > 0 && (
            <View style={styles.buttons}>
              {buttons.map(({ type = "primary", ...button }, at) => {
                const Button = buttonsByType[type];
                return <Button key={at} {...button} />;
              })}
            </View>
          )}
        </View>
      </View>
    </KeyboardSpace>
  </ScreenLayer>
);

/** For the title of a dialog. */
export const modalTitle = TrlonTextStyles.bold.large;
/** For the text of a dialog. */
export const modalSubtitle = TrlonTextStyles.regular.normal;

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: "center", justifyContent: "center", paddingVertical: 12 },
  modal: {
    width: 0.9 * windowWidth,
    maxHeight: "100%",
    padding: padding.normal,
    gap: margin.small,
    backgroundColor: ConnectivityColors.white,
  },
  content: { flexGrow: 0 },
  // Long texts put the buttons below each other.
  buttons: { flexDirection: "row", flexWrap: "wrap", gap: margin.small },
});
