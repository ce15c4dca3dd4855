import { Image, PixelRatio } from "react-native";
import { captureRef, releaseCapture } from "react-native-view-shot";

import type { CaptureView } from "./contract";

/** In pixels. For a higher view the default method returns a blank picture; rendered layer by layer it is complete. */
const mostHeight = 8000;

export const captureView: CaptureView = async (view, { format = "png", quality = 1 } = {}) => {
  const taken = view.current;
  if (!taken) throw new Error("There is no view to capture.");
  const heightInPoints = await new Promise<number>((resolve) => {
    taken.measure((_x, _y, _width, measured) => resolve(measured));
  });
  const path = await captureRef(view, {
    format,
    quality,
    result: "tmpfile",
    useRenderInContext: PixelRatio.getPixelSizeForLayoutSize(heightInPoints) > mostHeight,
  });
  const uri = `file://${path}`;
  const { width, height } = await Image.getSize(uri);
  return { uri, width, height, release: () => releaseCapture(path) };
};
