import { Image } from "react-native";
import { captureRef, releaseCapture } from "react-native-view-shot";

import type { CaptureView } from "./contract";

export const captureView: CaptureView = async (view, { format = "png", quality = 1 } = {}) => {
  const uri = await captureRef(view, { format, quality, result: "tmpfile" });
  const { width, height } = await Image.getSize(uri);
  return { uri, width, height, release: () => releaseCapture(uri) };
};
