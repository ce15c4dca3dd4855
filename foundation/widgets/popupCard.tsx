import type { ReactNode } from "react";
import { Animated, ScrollView, StyleSheet } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { type Rank, ScreenLayer, useLayerProgress } from "#/common/overlays/layers";
import { KeyboardSpace } from "#/platform/keyboard";
import { windowWidth } from "#/platform/screen";

import { CloseCardButton } from "./closeButton";

interface PopupCardProps {
  visible?: boolean;
  children: ReactNode;
  /** Draws a cross below the card. Without it only the card's own buttons close it. */
  onClose?: () => void;
  rank?: Rank;
}

/** A card over a page, for what the app asks or tells of its own accord. */
export function PopupCard({ visible, children, onClose, rank }: PopupCardProps) {
  return (
    <ScreenLayer visible={visible} onBack={onClose} rank={rank}>
      <KeyboardSpace>
        <Card onClose={onClose}>{children}</Card>
      </KeyboardSpace>
    </ScreenLayer>
  );
}

function Card({ children, onClose }: Omit<PopupCardProps, "visible" | "rank">) {
  const progress = useLayerProgress();
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [32, 0] });
  return (
    <Animated.View style={[styles.window, { transform: [{ translateY }] }]}>
      <ScrollView
        style={styles.card}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
      {onClose && <CloseCardButton onPress={onClose} />}
    </Animated.View>
  );
}

const margin = 16;
/** The heading of a card, and what it says. */
export const cardTexts = StyleSheet.create({
  title: { ...looks.heading, textAlign: "center" },
  text: { ...looks.body, color: colors.quietText, textAlign: "center" },
});

/** For pictures as wide as the card. */
export const cardWidth = Math.min(340, windowWidth - 2 * margin);
export const cardPadding = 24;

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: "center", justifyContent: "center", padding: margin, gap: 12 },
  card: { width: cardWidth, flexGrow: 0, backgroundColor: colors.ground },
  content: { padding: cardPadding, gap: 16 },
});
