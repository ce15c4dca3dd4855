import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { Image, Pressable, ScrollView, StyleSheet, View } from "react-native";

import { eventCategoryObject, eventNameObject } from "../../../foundation/analytics/eventNames";
import { onTrackEvent } from "../../../foundation/analytics/tealium";
import { useAppNavigation } from "../../../foundation/navigation/useAppNavigation";
import { whileInFront } from "../../../foundation/navigation/whileInFront";
import type { BannerAd } from "../../../foundation/store/records";
import { colors } from "../../../common/looks/colors";
import { motion } from "../../../platform/motion";
import { scaleSizeW } from "../../../platform/screen";

interface BannerProps {
  source: readonly BannerAd[];
  /** How long each page stays, in seconds. */
  autoplayTimeout?: number;
}

/** The advertisements in turn; the first follows the last. */
export function Banner({ source, autoplayTimeout = 4 }: BannerProps) {
  const navigation = useAppNavigation();
  const strip = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [page, setPage] = useState(0);
  const loops = source.length > 1;

  /** With a copy of a page at either end, the strip can go on from the last to the first. */
  const pages = loops ? [...source.slice(-1), ...source, ...source.slice(0, 1)] : source;
  const jumpTo = (place: number) => strip.current?.scrollTo({ x: place * width, animated: false });
  const settle = (place: number) => {
    const shown = (place - 1 + source.length) % source.length;
    if (loops && place !== shown + 1) jumpTo(shown + 1);
    setPage(shown);
  };

  useFocusEffect(
    useCallback(() => {
      if (!loops) return undefined;
      const turn = () =>
        strip.current?.scrollTo({ x: (page + 2) * width, animated: !motion.reduced() });
      const timer = setInterval(turn, autoplayTimeout * 1000);
      return () => clearInterval(timer);
    }, [loops, page, autoplayTimeout]),
  );
  useEffect(() => () => clearTimeout(rest.current), []);

  const open = (ad: BannerAd) => {
    const { advertisements } = eventNameObject;
    onTrackEvent(advertisements, { category: eventCategoryObject.homePage, label: ad.adName });
    navigation.push("bannerDetail", { content: ad });
  };

  return (
    <View style={styles.size}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={() => jumpTo(loops ? page + 1 : 0)}
        onScroll={({ nativeEvent }) => {
          clearTimeout(rest.current);
          // Only Android tells when a strip has come to rest.
          rest.current = setTimeout(settle, 120, Math.round(nativeEvent.contentOffset.x / width));
        }}
      >
        {pages.map((ad, place) => (
          <Pressable
            key={place}
            role="button"
            aria-hidden={loops && place !== page + 1}
            accessibilityLabel={ad.adName}
            onPress={whileInFront(navigation, () => open(ad))}
          >
            <Image source={{ uri: ad.imgBlobId }} resizeMode="stretch" style={styles.size} />
          </Pressable>
        ))}
      </ScrollView>
      {loops && (
        <View style={styles.dots}>
          {source.map((_ad, at) => (
            <View key={at} style={[styles.dot, at === page && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

const width = scaleSizeW(375);

const styles = StyleSheet.create({
  size: { width, height: scaleSizeW(300) },
  dots: {
    position: "absolute",
    bottom: 10,
    width: "100%",
    flexDirection: "row",
    justifyContent: "center",
    gap: 6,
    pointerEvents: "none",
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: "#FFFFFF80" },
  current: { width: 18, backgroundColor: colors.onDark },
});
