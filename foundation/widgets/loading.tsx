import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useState } from "react";
import { Animated, Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { fingerHeight } from "#/common/looks/touch";
import { isDialogOpen } from "#/common/overlays/layers";
import { sayWait } from "#/common/overlays/toast";
import { Spinner } from "#/common/widgets/spinner";
import { Text } from "#/common/widgets/text";
import { back } from "#/platform/back";
import { Shade } from "#/platform/coverable";
import { quickMs } from "#/platform/coverable/contract";
import { motion } from "#/platform/motion";

import { I18n } from "../text/I18n";

/** Covers the rest of its parent while something is loading: nobody can press or change it. */
export function Loading() {
  const navigation = useContext(NavigationContext);
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      delay: quickMs,
      duration: 150,
      useNativeDriver: motion.native,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity]);
  useEffect(() => sayWait(I18n.t("common.loading")), []);
  return (
    <Shade
      style={styles.cover}
      isPageInFront={() => (navigation?.isFocused() ?? true) && !isDialogOpen()}
    >
      <Animated.View style={[styles.shade, { opacity }]}>
        <View accessible role="progressbar" aria-label={I18n.t("common.loading")}>
          <Spinner />
        </View>
        {back.press && <WayOut onPress={back.press} />}
      </Animated.View>
    </Shade>
  );
}

const longMs = 3000;

/** A way back during a long wait, since the overlay covers the page's back arrow. Other phones have a back key. */
function WayOut({ onPress }: { onPress: () => void }) {
  const navigation = useContext(NavigationContext);
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const end = setTimeout(() => setIsLong(true), longMs);
    return () => clearTimeout(end);
  }, []);
  if (!isLong || !navigation?.canGoBack()) return null;
  return (
    <Pressable role="button" style={styles.wayOut} onPress={onPress}>
      <Text style={styles.wayOutText}>{I18n.t("common.cancel")}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cover: {
    position: "absolute",
    width: "100%",
    height: "100%",
    zIndex: 99999,
  },
  shade: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#0000004D",
  },
  // Below the middle, where the spinner is.
  wayOut: {
    position: "absolute",
    top: "60%",
    minHeight: fingerHeight,
    justifyContent: "center",
    paddingHorizontal: 24,
    backgroundColor: colors.ground,
  },
  wayOutText: { ...looks.button, color: colors.primary },
});
