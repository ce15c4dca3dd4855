import type { ReactNode } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks, textSize } from "#/common/looks/text";
import { Beside } from "#/common/overlays/beside";
import { type Rank, ScreenLayer } from "#/common/overlays/layers";
import { Text } from "#/common/widgets/text";
import { KeyboardSpace } from "#/platform/keyboard";

export interface TavikModalProps {
  visible: boolean;
  title?: string;
  /** In points of the design; 16 by default. */
  titleSize?: number;
  beforeTitle?: () => ReactNode;
  children?: ReactNode;
  footer?: () => ReactNode;
  /** Called for a tap beside the content. */
  onClose?: () => void;
  /** Without it the back key does nothing. */
  onBack?: () => void;
  rank?: Rank;
}

export function TavikModal(props: TavikModalProps) {
  const {
    visible,
    title,
    titleSize = 16,
    beforeTitle,
    children,
    footer,
    onClose,
    onBack,
    rank,
  } = props;
  return (
    <ScreenLayer visible={visible} onBack={onBack} rank={rank}>
      <KeyboardSpace>
        <View style={styles.window}>
          <Beside style={styles.beside} onPress={onClose} />
          <View style={styles.panel}>
            {beforeTitle && (
              // If this were a single accessible element, a screen reader would not find a close button inside.
              <Pressable accessible={false} tabIndex={-1} style={styles.before} onPress={onClose}>
                {beforeTitle()}
              </Pressable>
            )}
            {title ? (
              <Text role="heading" style={[styles.title, { fontSize: textSize(titleSize) }]}>
                {title}
              </Text>
            ) : null}
            {Boolean(children) && (
              <ScrollView style={styles.body} keyboardShouldPersistTaps="handled">
                {children}
              </ScrollView>
            )}
            {footer?.()}
          </View>
        </View>
      </KeyboardSpace>
    </ScreenLayer>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: "center", justifyContent: "center", padding: 12 },
  beside: { ...StyleSheet.absoluteFill, cursor: "auto" },
  before: { cursor: "auto" },
  panel: { width: 350, maxWidth: "100%", maxHeight: "100%", backgroundColor: colors.ground },
  title: {
    ...looks.bold,
    textAlign: "center",
    paddingHorizontal: 20,
    paddingTop: 20,
  },
  body: { flexGrow: 0 },
});
