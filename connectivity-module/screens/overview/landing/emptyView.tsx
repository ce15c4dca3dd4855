import type { ComponentProps } from "react";
import { Image, StyleSheet, View } from "react-native";

import landingNoConnectedToolImage from "#/assets/images/landingNoConnectedToolImage.png";
import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { margin, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TavikButton } from "#/connectivity-module/ui/tavikButton";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

/** Stands in for the list of a member without tools. Its button leads to the first one. */
export const EmptyView = ({ button }: { button: ComponentProps<typeof TavikButton> }) => (
  <View style={styles.column}>
    <Image source={landingNoConnectedToolImage} resizeMode="contain" style={styles.picture} />
    <Text style={styles.text}>{tc("landing.noTools")}</Text>
    <TavikButton {...button} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: "center", marginTop: scaleSizeH(100), padding: margin.normal },
  picture: { width: "100%", height: scaleSizeW(150) },
  text: { ...TrlonTextStyles.regular.normal, marginTop: margin.normal, textAlign: "center" },
  button: { marginTop: scaleSizeH(80) },
});
