import { Animated, StyleSheet } from "react-native";

import { colors } from "#/common/looks/colors";
import { ScreenLayer, useLayerSlide } from "#/common/overlays/layers";
import { I18n } from "#/foundation/text/I18n";
import { Button } from "#/foundation/widgets/button";
import { ServerPage } from "#/foundation/widgets/serverPage";
import { scaleSizeW, windowHeight } from "#/platform/screen";

interface DetailsWindowProps {
  /** What the back end tells about a coupon; undefined while nobody asks. */
  html?: string;
  onClose: () => void;
}

export const DetailsWindow = ({ html, onClose }: DetailsWindowProps) => (
  <ScreenLayer visible={html !== undefined} onBack={onClose}>
    <Sheet html={html ?? ""} onClose={onClose} />
  </ScreenLayer>
);

function Sheet({ html, onClose }: { html: string; onClose: () => void }) {
  const translateY = useLayerSlide().interpolate({
    inputRange: [0, 1],
    outputRange: [windowHeight, 0],
  });
  return (
    <Animated.View style={[styles.window, { transform: [{ translateY }] }]}>
      <ServerPage html={html} style={styles.page} />
      <Button text={I18n.t("giftAndRedeem.submit_order.close")} onPress={onClose} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: {
    width: scaleSizeW(350),
    height: scaleSizeW(436),
    maxHeight: "90%",
    margin: "auto",
    padding: 12,
    gap: 12,
    backgroundColor: colors.ground,
  },
  page: { flex: 1 },
});
