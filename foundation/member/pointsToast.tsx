import { Animated, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { showLayer, useLayerProgress } from "#/common/overlays/layers";
import { Text } from "#/common/widgets/text";
import { announce } from "#/platform/announce";

import { usNumberFormat } from "../format/numbers";
import { I18n } from "../text/I18n";

const shownMs = 6000;

/** Shows the earned points at the top of the page for a moment. */
export function showPointsToast(points: number): void {
  const text = I18n.t("registration.active_point_toast", { points: usNumberFormat(points) });
  announce(text);
  setTimeout(
    showLayer(() => <PointsToast text={text} />),
    shownMs,
  );
}

function PointsToast({ text }: { text: string }) {
  const progress = useLayerProgress();
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-40, 0] });
  return (
    <View style={styles.place}>
      <Animated.View style={[styles.card, { transform: [{ translateY }] }]}>
        <Text style={styles.mark}>{glyphs.pointsEarned}</Text>
        <Text style={styles.text}>{text}</Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { padding: 12, alignItems: "center", pointerEvents: "none" },
  card: {
    width: "100%",
    maxWidth: 400,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 14,
    backgroundColor: "#2E3033F2",
  },
  mark: { ...glyphLook(24), color: "#FFB930" },
  text: { ...looks.body, flex: 1, color: colors.onDark },
});
