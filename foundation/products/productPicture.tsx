import { useState } from "react";
import { ActivityIndicator, Image, type StyleProp, StyleSheet, View } from "react-native";
import type { ViewStyle } from "react-native";

import { colors } from "#/common/looks/colors";

import { getCompressImage } from "../device/pictures";

interface ProductPictureProps {
  address: string;
  /** The quality of a scaled-down copy, in per cent. By default the original is loaded. */
  quality?: number;
  /** The box into which the whole picture must fit. */
  style: StyleProp<ViewStyle>;
  /** Between the box and the picture. */
  margin?: number;
  /** Omits the spinner: one for each picture would slow down the scrolling of a list. */
  isInList?: boolean;
}

/** A product's picture. Lists use a smaller copy, which the back end creates. */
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
      {isLoading && (
        <ActivityIndicator aria-hidden style={StyleSheet.absoluteFill} color={colors.accent} />
      )}
    </View>
  );
}
