import type { ComponentProps } from "react";
import { Image, StyleSheet, View } from "react-native";

import landingNoConnectedToolImage from "../../../../assets/images/landingNoConnectedToolImage.png";
import { Text } from "../../../../common/widgets/text";
import { scaleSizeH, scaleSizeW } from "../../../../platform/screen";
import { tc } from "../../../host/texts";
import { margin, TrlonTextStyles } from "../../../ui/looks";
import { TavikButton } from "../../../ui/tavikButton";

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
