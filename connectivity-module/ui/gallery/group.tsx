import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Toast } from "#/common/overlays/toast";
import { Text } from "#/common/widgets/text";

import { margin, TrlonTextStyles } from "../looks";

/** Lengthens a text while the gallery shows how long translations fit. */
export type Say = (text: string) => string;

/** A press handler that shows a toast. */
export const tell = (text: string) => () => Toast.info(text, { seconds: 1 });

export function Group({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.group}>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { paddingVertical: margin.small, gap: margin.xxsmall },
  name: { ...TrlonTextStyles.bold.normal, paddingHorizontal: margin.small },
});
