import { View, type ViewStyle } from "react-native";

import type { GradientProps } from "./contract";

export function Gradient({ colors, locations, across, style, ...props }: GradientProps) {
  const stops = colors.map((color, at) =>
    locations ? `${color} ${locations[at]! * 100}%` : color,
  );
  const backgroundImage = `linear-gradient(${across ? "90deg" : "180deg"}, ${stops.join(", ")})`;
  return <View {...props} style={[style, { backgroundImage } as ViewStyle]} />;
}
