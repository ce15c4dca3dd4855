import { Animated, Pressable, StyleSheet } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { ScreenLayer, useLayerSlide } from "#/common/overlays/layers";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { ButtonType, TouchableButton } from "#/foundation/widgets/touchableButton";

import { type Search, searches } from "./searches";

interface StuckPopupProps {
  visible: boolean;
  search: Search;
  onWayOut: () => void;
  onScanAgain: () => void;
  onHelp: () => void;
}

/** Offers other ways when nothing was recognised for a while. */
export function StuckPopup({ visible, ...content }: StuckPopupProps) {
  return (
    <ScreenLayer visible={visible} onBack={content.onScanAgain}>
      <Panel {...content} />
    </ScreenLayer>
  );
}

function Panel({ search, onWayOut, onScanAgain, onHelp }: Omit<StuckPopupProps, "visible">) {
  const { stuck, wayOut, helpLink } = searches[search];
  const translateY = useLayerSlide().interpolate({ inputRange: [0, 1], outputRange: [300, 0] });
  return (
    <Animated.View style={[styles.panel, { transform: [{ translateY }] }]}>
      <Text style={styles.title}>{I18n.t(stuck)}</Text>
      <TouchableButton text={I18n.t(wayOut)} onPress={onWayOut} />
      <TouchableButton
        type={ButtonType.TRANSPARENT_WITH_BORDER}
        text={I18n.t("registration.scanAgain")}
        onPress={onScanAgain}
      />
      <Pressable role="link" style={styles.help} onPress={onHelp}>
        <Text style={styles.helpText}>{I18n.t(helpLink)}</Text>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    marginTop: "auto",
    paddingHorizontal: 24,
    paddingTop: 24,
    paddingBottom: 12,
    gap: 12,
    backgroundColor: colors.ground,
  },
  title: { ...looks.heading, paddingBottom: 4, textAlign: "center" },
  help: { minHeight: 48, alignItems: "center", justifyContent: "center" },
  helpText: { ...looks.body, ...looks.link },
});
