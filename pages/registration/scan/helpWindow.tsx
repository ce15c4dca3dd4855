import type { ReactNode } from "react";
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { ScreenLayer } from "#/common/overlays/layers";
import { Text } from "#/common/widgets/text";
import { CloseIcon } from "#/foundation/widgets/icons";
import { scaleSizeW, windowWidth } from "#/platform/screen";

interface HelpWindowProps {
  visible: boolean;
  picture?: ImageSourcePropType;
  title: string;
  children: ReactNode;
  buttonText: string;
  onClose: () => void;
  /** For long texts, whose button may be far away. */
  hasCross?: boolean;
}

/** An explanation over a screen. It scrolls where it is higher than the window. */
export function HelpWindow(props: HelpWindowProps) {
  const { visible, picture, title, children, buttonText, onClose, hasCross } = props;
  return (
    <ScreenLayer visible={visible} onBack={onClose}>
      <View style={styles.window}>
        <View style={styles.card}>
          {picture !== undefined && <Image source={picture} style={styles.picture} />}
          <View style={styles.head}>
            <Text style={styles.title}>{title}</Text>
            {hasCross && (
              <Pressable
                role="button"
                accessibilityLabel={buttonText}
                style={styles.close}
                onPress={onClose}
              >
                <CloseIcon width={24} height={24} fill={colors.text} />
              </Pressable>
            )}
          </View>
          <ScrollView style={styles.body}>{children}</ScrollView>
          <Pressable
            role="button"
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
            onPress={onClose}
          >
            <Text style={styles.buttonText}>{buttonText}</Text>
          </Pressable>
        </View>
      </View>
    </ScreenLayer>
  );
}

const spacing = scaleSizeW(16);
const cardWidth = windowWidth - 2 * spacing;

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: "center", padding: spacing },
  card: { maxHeight: "100%", backgroundColor: colors.ground },
  picture: { width: cardWidth, height: cardWidth * 0.7493827160493827 },
  head: { flexDirection: "row", alignItems: "flex-start" },
  title: {
    ...looks.heading,
    flex: 1,
    paddingHorizontal: spacing,
    paddingTop: spacing,
    paddingBottom: spacing / 2,
  },
  close: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
  body: { flexGrow: 0, flexShrink: 1 },
  button: {
    ...lines.above,
    minHeight: 52,
    paddingHorizontal: spacing,
    alignItems: "flex-end",
    justifyContent: "center",
  },
  pressed: { backgroundColor: colors.tint },
  buttonText: { ...looks.heading, color: colors.primary },
});
