import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "../../common/looks/colors";
import { looks } from "../../common/looks/text";
import { Text } from "../../common/widgets/text";
import { scaleSizeW } from "../../platform/screen";
import { commonActions } from "../state/common/common";
import { messageBanner } from "../state/common/selectors";
import { useModuleDispatch, useModuleSelector } from "../state/hooks";
import type { MessageBanner as Banner } from "../vocabulary/messages";

const textColors: Readonly<Record<Banner["type"], string>> = {
  success: colors.success,
  error: colors.danger,
  warning: colors.danger,
  info: colors.primary,
};

/** The banner of all pages: drawn once, so that it goes once and stays the same while pages change. */
export function MessageBanner() {
  const banner = useModuleSelector(messageBanner);
  const dispatch = useModuleDispatch();
  useEffect(() => {
    if (!banner) return undefined;
    const timer = setTimeout(() => {
      dispatch(commonActions.clearMessageBanner());
      banner.onAnimationEnd?.();
    }, banner.timeout || 2000);
    return () => {
      clearTimeout(timer);
    };
  }, [banner, dispatch]);
  if (!banner) return null;
  return (
    <View role="status" aria-live="polite" style={styles.banner}>
      <Text style={[styles.text, { color: textColors[banner.type] }]}>{banner.message}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: "absolute",
    // Below the title bar.
    top: 54 + scaleSizeW(8),
    width: "100%",
    padding: 20,
    backgroundColor: colors.tint,
  },
  text: looks.body,
});
