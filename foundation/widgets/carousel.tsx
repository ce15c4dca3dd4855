import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from "react";
import { Image, Pressable, ScrollView, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { keyboard } from "#/platform/keyboard";
import { motion } from "#/platform/motion";
import { scaleSizeW } from "#/platform/screen";

interface CarouselPage {
  /** Address of the picture. */
  picture: string;
  label?: string;
  onPress?: () => void;
}

interface CarouselProps {
  pages: readonly CarouselPage[];
  /** In points of the design; the width is the screen's. */
  height: number;
  /** How to show the current position: a dot for each page, or "2/5". */
  mark?: "dots" | "number";
  /** How long each page stays. */
  seconds?: number;
}

/** Pictures over the whole width that advance by themselves; after the last one comes the first. */
export function Carousel({ pages, height, mark = "dots", seconds = 4 }: CarouselProps) {
  const strip = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isFocused = useRef(false);
  const [page, setPage] = useState(0);
  const loops = pages.length > 1;
  const size = { width, height: scaleSizeW(height) };

  /**
   * A copy of the last page before the first one, and vice versa, so that the strip can move on from the last to the
   * first.
   */
  const places = loops ? [...pages.slice(-1), ...pages, ...pages.slice(0, 1)] : pages;
  const jumpTo = (place: number) => strip.current?.scrollTo({ x: place * width, animated: false });
  const settle = (place: number) => {
    const shown = (place - 1 + pages.length) % pages.length;
    if (loops && place !== shown + 1) jumpTo(shown + 1);
    setPage(shown);
  };

  // Before the first frame, which would otherwise show the copy in front of the first page.
  useLayoutEffect(() => {
    strip.current?.scrollTo({ x: loops ? width : 0, animated: false });
  }, [loops]);
  useFocusEffect(
    useCallback(() => {
      if (!loops) return undefined;
      const turn = () => {
        // Don't advance while a page has the keyboard's focus: a press would open another page than the one that was
        // chosen.
        const isHeld = isFocused.current && keyboard.hasFocus();
        if (motion.turnsByItself() && !isHeld) strip.current?.scrollTo({ x: (page + 2) * width });
      };
      const timer = setInterval(turn, seconds * 1000);
      return () => clearInterval(timer);
    }, [loops, page, seconds]),
  );
  useEffect(() => () => clearTimeout(rest.current), []);

  return (
    <View style={size}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={() => jumpTo(loops ? page + 1 : 0)}
        onScroll={({ nativeEvent }) => {
          clearTimeout(rest.current);
          // Only Android has an event for the end of the movement.
          rest.current = setTimeout(settle, 120, Math.round(nativeEvent.contentOffset.x / width));
        }}
      >
        {places.map(({ picture, label, onPress }, place) => {
          const isCopy = loops && (place === 0 || place > pages.length);
          return (
            <Pressable
              key={place}
              role={onPress ? "button" : "img"}
              disabled={!onPress}
              aria-hidden={isCopy}
              tabIndex={isCopy ? -1 : undefined}
              accessibilityLabel={label}
              onPress={onPress}
              onFocus={() => {
                isFocused.current = true;
              }}
              onBlur={() => {
                isFocused.current = false;
              }}
            >
              <Picture address={picture} label={label} size={size} />
            </Pressable>
          );
        })}
      </ScrollView>
      {loops && mark === "dots" && (
        <View style={styles.dots}>
          {pages.map((_page, at) => (
            <View key={at} style={[styles.dot, at === page && styles.current]} />
          ))}
        </View>
      )}
      {mark === "number" && <Text style={styles.number}>{`${page + 1}/${pages.length}`}</Text>}
    </View>
  );
}

interface PictureProps {
  address: string;
  label?: string;
  size: { width: number; height: number };
}

/** Its label takes the place of one that can't be loaded: nobody presses what they don't see. */
function Picture({ address, label, size }: PictureProps) {
  const [hasFailed, setHasFailed] = useState(false);
  return hasFailed && label ? (
    <View style={[size, styles.missing]}>
      <Text style={styles.label}>{label}</Text>
    </View>
  ) : (
    <Image
      source={{ uri: address }}
      resizeMode="stretch"
      style={size}
      onError={() => setHasFailed(true)}
    />
  );
}

const width = scaleSizeW(375);

const styles = StyleSheet.create({
  missing: { justifyContent: "center", padding: 32 },
  label: { ...looks.title, color: colors.onDark, textAlign: "center" },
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
  number: {
    ...looks.hint,
    position: "absolute",
    right: 12,
    bottom: 12,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 12,
    color: colors.onDark,
    backgroundColor: "#00000080",
    pointerEvents: "none",
  },
});
