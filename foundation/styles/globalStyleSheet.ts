import { StyleSheet } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { scaleSizeW } from "#/platform/screen";

export const globalStyleSheet = StyleSheet.create({
  /** Frame of a page. */
  container: { width: scaleSizeW(375), height: "100%", backgroundColor: colors.ground },
  /** Buttons that stay in sight below a page. */
  foot: { ...lines.above, gap: 12, padding: 16, backgroundColor: colors.ground },
  // Glyphs within a text; one of its own has a `glyphLook`.
  tavikIcon: { fontFamily: "Tavik-Icon" },
  externalIcon: { fontFamily: "iconfont" },
});
