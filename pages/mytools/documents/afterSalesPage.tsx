import type { ReactNode } from "react";
import { Image, type ImageRequireSource, ScrollView, StyleSheet, View } from "react-native";

import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { ownFiles } from "#/platform/ownFiles";

export const AfterSalesPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={globalStyleSheet.container}>
    <TavikHeaderWithLogo logo={false} />
    <TavikTitle title={title} />
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
      {children}
    </ScrollView>
  </View>
);

/** A picture as wide as the page, not cut. */
export function PagePicture({ source, label }: { source: ImageRequireSource; label: string }) {
  const [width, height] = ownFiles.sizeOf(source);
  return (
    <Image
      source={source}
      accessibilityLabel={label}
      resizeMode="contain"
      style={{ width: "100%", height: "auto", aspectRatio: width / height }}
    />
  );
}

/** The app's fonts have no Chinese characters, and the phone's font is bold only with this. */
export const boldChinese = { fontFamily: "sans-serif", fontWeight: "bold" } as const;

const styles = StyleSheet.create({ column: { padding: 16, paddingBottom: 32, gap: 12 } });
