import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { ScreenLayer } from "#/common/overlays/layers";
import { Sheet } from "#/common/overlays/sheet";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { CloseButton } from "#/foundation/widgets/closeButton";
import { scaleSizeW } from "#/platform/screen";

const ways = {
  chat: { label: "myReferral.share_wechat", glyph: glyphs.wechat },
  moments: { label: "myReferral.share_moment", glyph: glyphs.wechat },
  facebook: { label: "myReferral.facebook", glyph: glyphs.facebookPage },
  sms: { label: "myReferral.message", glyph: glyphs.sms },
  link: { label: "myReferral.link", glyph: glyphs.link },
} as const;

export type ShareWay = keyof typeof ways;

interface ShareSheetProps {
  offered: readonly ShareWay[];
  onChoose: (way: ShareWay) => void;
  onClose: () => void;
}

/** The ways to invite a friend. */
export function ShareSheet({ offered, onChoose, onClose }: ShareSheetProps) {
  return (
    <ScreenLayer onBack={onClose}>
      <Sheet onDismiss={onClose}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            {I18n.t("my_referral.share_to_friends")}
          </Text>
          <CloseButton style={styles.close} onPress={onClose} />
        </View>
        <ScrollView horizontal contentContainerStyle={styles.ways}>
          {offered.map((way) => (
            <Pressable
              key={way}
              role="button"
              accessibilityLabel={I18n.t(ways[way].label)}
              style={({ pressed }) => [styles.way, pressed && styles.pressed]}
              onPress={() => onChoose(way)}
            >
              <View style={styles.circle}>
                <Text style={styles.glyph}>{ways[way].glyph}</Text>
              </View>
              <Text style={styles.caption}>{I18n.t(ways[way].label)}</Text>
            </Pressable>
          ))}
        </ScrollView>
      </Sheet>
    </ScreenLayer>
  );
}

const styles = StyleSheet.create({
  header: { height: 56, justifyContent: "center" },
  title: { ...looks.heading, textAlign: "center" },
  close: { position: "absolute", right: 4 },
  ways: { flexGrow: 1, justifyContent: "space-evenly", paddingBottom: 20 },
  way: { width: scaleSizeW(88), paddingVertical: 8, alignItems: "center", gap: 8 },
  pressed: { opacity: 0.6 },
  circle: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.tint,
  },
  glyph: { ...glyphLook(28), color: colors.primary },
  caption: { ...looks.hint, color: colors.quietText, textAlign: "center" },
});
