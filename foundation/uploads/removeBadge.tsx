import { Pressable, StyleSheet } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, textSize } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";

import { I18n } from "../text/I18n";

/** Removes an attached file. It is in the corner of the file's tile. */
export const RemoveBadge = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    role="button"
    accessibilityLabel={I18n.t("registration.choose_img_delete")}
    style={styles.touch}
    onPress={onPress}
  >
    <Text style={styles.mark}>{glyphs.closeCircle}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  touch: {
    position: "absolute",
    top: 0,
    right: 0,
    // A press on the rest of the tile opens the picture.
    width: 44,
    height: 44,
    padding: 4,
    alignItems: "flex-end",
  },
  // With a background of its own, since it may lie on a picture.
  mark: {
    ...glyphLook(20, "iconfont"),
    lineHeight: textSize(20),
    color: colors.quietText,
    backgroundColor: colors.ground,
    borderRadius: 12,
    overflow: "hidden",
  },
});
