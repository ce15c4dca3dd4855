import { ResumableZoom } from "react-native-zoom-toolkit";

import type { ZoomProps } from "./contract";

export const Zoom = ({ children, maxScale = 4, onSwipe, onTap }: ZoomProps) => (
  <ResumableZoom
    maxScale={maxScale}
    onTap={onTap}
    onSwipe={(direction) => {
      if (direction === "left" || direction === "right") onSwipe?.(direction);
    }}
  >
    {children}
  </ResumableZoom>
);
