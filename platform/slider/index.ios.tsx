import { useEffect, useState } from "react";

import type { SliderProps } from "./contract";
import { Slider as SystemSlider, thumbInset } from "./systemSlider";

export { thumbInset };

/**
 * Since iOS 26 the thumb stays between two steps where it is let go. It moves for no value that it has been given before,
 * but for one close by, which it rounds to the step.
 */
export function Slider({ value, ...props }: SliderProps) {
  const [isLetGo, setIsLetGo] = useState(false);
  useEffect(() => {
    if (!isLetGo) return undefined;
    // Not with the next drawing: the phone would see no change.
    const end = setTimeout(() => setIsLetGo(false), 50);
    return () => clearTimeout(end);
  }, [isLetGo]);
  const closeBy = value + props.step / 100;
  return (
    <SystemSlider {...props} value={isLetGo ? closeBy : value} onLetGo={() => setIsLetGo(true)} />
  );
}
