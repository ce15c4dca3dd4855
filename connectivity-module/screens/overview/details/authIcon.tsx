import { useEffect, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { textSize } from "#/common/looks/text";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { authAppTextSize } from "#/connectivity-module/host/authAppTextSize";
import { TavikICSecurity } from "#/connectivity-module/ui/icons";
import { padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

const explainedMs = 10_000;

interface AuthIconProps {
  text: string;
  onPress: () => void;
}

/** A shield. For the first seconds a text beside it explains what it is for. */
export function AuthIcon({ text, onPress }: AuthIconProps) {
  const [isExplained, setExplained] = useState(true);
  useEffect(() => {
    const end = setTimeout(() => setExplained(false), explainedMs);
    return () => clearTimeout(end);
  }, []);
  return (
    <TouchableOpacity
      role="button"
      accessibilityLabel={text}
      onPress={onPress}
      style={[styles.pill, isExplained && [styles.explained, { width: widthOf(text) }]]}
    >
      {isExplained && (
        <AdjustLabel
          text={text}
          numberOfLines={2}
          style={[styles.text, { fontSize: authAppTextSize() }]}
        />
      )}
      <View style={styles.disc}>
        <TavikICSecurity size={textSize(28)} color={white} />
      </View>
    </TouchableOpacity>
  );
}

const widthOf = (text: string) => scaleSizeW(Math.min(270, Math.max(150, 10 * text.length)));

const { tavikBlue55, white } = ConnectivityColors;
const [height, disc] = [scaleSizeW(46), scaleSizeW(42)];

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    // On a narrow phone a long text has to shrink to fit beside the battery.
    flexShrink: 1,
    alignItems: "center",
    justifyContent: "flex-end",
    height,
    paddingHorizontal: (height - disc) / 2 - 1,
    borderWidth: 1,
    borderColor: "transparent",
    borderRadius: height / 2,
  },
  explained: { paddingLeft: padding.xxxsmall, borderColor: tavikBlue55, backgroundColor: white },
  text: { ...TrlonTextStyles.regular.small, flex: 1, color: tavikBlue55 },
  disc: {
    width: disc,
    height: disc,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: disc / 2,
    backgroundColor: tavikBlue55,
  },
});
