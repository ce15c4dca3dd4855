import { LinearGradient } from "expo-linear-gradient";

import type { GradientProps } from "./contract";

const topLeft = { x: 0, y: 0 };
const topRight = { x: 1, y: 0 };
const bottomLeft = { x: 0, y: 1 };

export const Gradient = ({ across, ...props }: GradientProps) => (
  <LinearGradient start={topLeft} end={across ? topRight : bottomLeft} {...props} />
);
