import { StyleSheet } from "react-native";

import { colors } from "./colors";

/** Lines between rows, bars and sections: `row: { ...lines.below, padding: 16 }`. */
export const lines = {
  above: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  below: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
};
