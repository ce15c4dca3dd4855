import { useState } from "react";
import { ActivityIndicator, Image, type StyleProp, StyleSheet, View } from "react-native";
import type { ViewStyle } from "react-native";

import { colors } from "#/common/looks/colors";

import { getCompressImage } from "../device/pictures";

interface ProductPictureProps {
  address: string;
  /** What a smaller copy keeps of the picture's quality, in per cent. Without it the picture itself comes. */
  quality?: number;
  /** The box that the whole picture has to fit into. */
  style: StyleProp<ViewStyle>;
  /** Between the box and the picture. */
  margin?: number;
  /** In a list, a spinner for each picture would hold up the scrolling. */
  isInList?: boolean;
}

/** A product's picture, for lists in a smaller copy, which the back end makes. */
export function ProductPicture(props: ProductPictureProps) {
  const { address, quality, style, margin = 0, isInList = false } = props;
  const [isLoading, setIsLoading] = useState(!isInList);
  return (
    <View style={style}>
      <Image
        source={{ uri: quality === undefined ? address : getCompressImage(address, quality) }}
        resizeMode="contain"
        style={[StyleSheet.absoluteFill, { margin }]}
        onLoadEnd={isInList ? undefined : () => setIsLoading(false)}
      />
      {isLoading && <ActivityIndicator style={StyleSheet.absoluteFill} color={colors.accent} />}
    </View>
  );
}
