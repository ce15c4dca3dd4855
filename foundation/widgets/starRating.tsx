import { Pressable, StyleSheet, View } from "react-native";

import { Path, Svg } from "#/platform/drawing";

interface StarRatingProps {
  rating: number;
  starSize: number;
  /** Read-only. */
  disabled?: boolean;
  /** Called with the number of the pressed star, from 1 to 5. */
  selectedStar?: (star: number) => void;
}

const stars = [1, 2, 3, 4, 5];
const spoken = (rating: number) => `${rating} / ${stars.length}`;

export function StarRating({ rating, starSize, disabled, selectedStar }: StarRatingProps) {
  const full = Math.min(Math.max(Math.round(rating), 0), stars.length);
  if (disabled)
    return (
      <View accessible role="img" accessibilityLabel={spoken(full)}>
        <Stars count={stars.length} full={full} size={starSize} />
      </View>
    );
  return (
    <View role="radiogroup" style={styles.row}>
      {stars.map((at) => (
        <Pressable
          key={at}
          role="radio"
          aria-checked={at === full}
          accessibilityLabel={spoken(at)}
          style={styles.touch}
          onPress={() => selectedStar?.(at)}
        >
          <Stars count={1} full={at <= full ? 1 : 0} size={starSize} />
        </Pressable>
      ))}
    </View>
  );
}

const gold = "#FFB930";
const side = 24;
const corners = [
  [12, 2.6],
  [14.9, 8.6],
  [21.5, 9.5],
  [16.7, 14.1],
  [17.9, 20.7],
  [12, 17.5],
  [6.1, 20.7],
  [7.3, 14.1],
  [2.5, 9.5],
  [9.1, 8.6],
] as const;

/** A single drawing for all stars: in a long list, five per row would slow down the scrolling. */
function Stars({ count, full, size }: { count: number; full: number; size: number }) {
  const star = (_: unknown, at: number) =>
    `M${corners.map(([x, y]) => `${x + at * side} ${y}`).join("L")}Z`;
  const shapes = Array.from({ length: count }, star);
  const draw = (some: string[], fill: string) =>
    some.length > 0 && (
      <Path d={some.join("")} fill={fill} stroke={gold} strokeWidth={1.6} strokeLinejoin="round" />
    );
  return (
    <Svg viewBox={`0 0 ${count * side} ${side}`} width={count * size} height={size}>
      {draw(shapes.slice(0, full), gold)}
      {draw(shapes.slice(full), "none")}
    </Svg>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  touch: { minWidth: 44, minHeight: 44, alignItems: "center", justifyContent: "center" },
});
