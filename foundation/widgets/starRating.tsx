import { Pressable, StyleSheet, View } from "react-native";

import { Path, Svg } from "../../platform/drawing";

interface StarRatingProps {
  rating: number;
  starSize: number;
  /** Only shows the rating. */
  disabled?: boolean;
  /** Gets the number of the touched star, from 1 to 5. */
  selectedStar?: (star: number) => void;
}

const stars = [1, 2, 3, 4, 5];
const gold = "#FFB930";
const shape =
  "M12 2.6L14.9 8.6L21.5 9.5L16.7 14.1L17.9 20.7L12 17.5L6.1 20.7L7.3 14.1L2.5 9.5L9.1 8.6Z";

export function StarRating({ rating, starSize, disabled, selectedStar }: StarRatingProps) {
  const full = Math.round(rating);
  const star = (at: number) => (
    <Svg key={at} viewBox="0 0 24 24" width={starSize} height={starSize}>
      <Path
        d={shape}
        fill={at <= full ? gold : "none"}
        stroke={gold}
        strokeWidth={1.6}
        strokeLinejoin="round"
      />
    </Svg>
  );
  if (disabled) return <View style={styles.row}>{stars.map(star)}</View>;
  return (
    <View role="radiogroup" style={styles.row}>
      {stars.map((at) => (
        <Pressable
          key={at}
          role="radio"
          aria-checked={at === full}
          accessibilityLabel={String(at)}
          style={styles.touch}
          onPress={() => selectedStar?.(at)}
        >
          {star(at)}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  touch: { minWidth: 44, minHeight: 44, alignItems: "center", justifyContent: "center" },
});
