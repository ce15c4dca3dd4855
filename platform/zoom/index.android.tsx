import { ResumableZoom } from "react-native-zoom-toolkit";

import type { ZoomProps } from "./contract";

export const Zoom = ({ children, maxScale = 4, onSwipe }: ZoomProps) => (
  <ResumableZoom
    maxScale={maxScale}
    onSwipe={(direction) => {
      if (direction === "left" || direction === "right") onSwipe?.(direction);
    }}
  >
    {children}
  </ResumableZoom>
);
