import { Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { glyphLook, looks, textSize } from "#/common/looks/text";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import { eventCategoryObject } from "#/foundation/analytics/eventNames";
import { pageNameObject } from "#/foundation/analytics/pageNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { wrapForCheckingAvailablity } from "#/foundation/member/features";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import { FEATURE_NAME } from "#/foundation/settings/constants";
import { useAppSelector } from "#/foundation/store/hooks";
import { I18n } from "#/foundation/text/I18n";
import { Gradient } from "#/platform/gradient";
import { scaleSizeW } from "#/platform/screen";

import { type Tile, tilesOf } from "./tiles";

/** The ways into the areas that are open in the member's country. */
export function FeatureGrid({ country }: { country: string }) {
  const tiles = tilesOf(country);
  return (
    <View role="navigation" style={styles.grid}>
      {[0, 3, 6].map((start) => (
        <View key={start} style={styles.row}>
          {tiles.slice(start, start + 3).map((tile, at) => (
            <View key={tile.feature} style={styles.cell}>
              <FeatureTile tile={tile} />
              {at < 2 && <Gradient colors={line} style={styles.right} />}
              {start < 6 && <Gradient colors={line} across style={styles.below} />}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

function FeatureTile({ tile: { feature, glyph, label } }: { tile: Tile }) {
  const navigation = useAppNavigation();
  const open = whenFocused(navigation, () => {
    if (feature === FEATURE_NAME.toolsForYou) {
      onTrackEvent(pageNameObject.toolsForYou, { category: eventCategoryObject.homePage });
    }
    navigation.navigate(feature);
  });
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
      onPress={wrapForCheckingAvailablity(feature, open)}
    >
      <View>
        <Text aria-hidden style={styles.glyph}>
          {glyph}
        </Text>
        {feature === FEATURE_NAME.message && <UnreadBadge />}
      </View>
      <AdjustLabel text={I18n.t(label)} numberOfLines={2} style={styles.label} />
    </Pressable>
  );
}

function UnreadBadge() {
  const unread = useAppSelector(({ login }) => login.unreadMessageAmount);
  if (unread <= 0) return null;
  return (
    <View style={styles.badge}>
      <Text style={styles.count}>{unread < 99 ? unread : "99+"}</Text>
    </View>
  );
}

const labelLine = textSize(16);
const line = ["#FFFFFF00", "#FFFFFF59", "#FFFFFF00"] as const;

const styles = StyleSheet.create({
  grid: { flexGrow: 1 },
  row: { flexGrow: 1, flexDirection: "row" },
  cell: { flex: 1 },
  right: { position: "absolute", right: 0, top: 0, bottom: 0, width: 1 },
  below: { position: "absolute", bottom: 0, left: 0, right: 0, height: 1 },
  tile: {
    flex: 1,
    minHeight: scaleSizeW(84),
    paddingHorizontal: 6,
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
  },
  pressed: { backgroundColor: "#FFFFFF1F" },
  glyph: { ...glyphLook(30, "iconfont"), color: colors.onDark },
  label: {
    color: colors.onDark,
    ...looks.medium,
    fontSize: textSize(12),
    lineHeight: labelLine,
    // Room for two lines everywhere keeps the glyphs of a row level.
    minHeight: 2 * labelLine,
    textAlign: "center",
    textTransform: "uppercase",
  },
  badge: {
    position: "absolute",
    left: scaleSizeW(20),
    top: -6,
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    paddingHorizontal: 5,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.danger,
  },
  count: { ...looks.bold, color: colors.onDark, fontSize: textSize(11), lineHeight: 15 },
});
