import { Image } from "react-native";

import type { CaptureView } from "./contract";

export const captureView: CaptureView = async (view, { format = "png", quality = 1 } = {}) => {
  // In the browser this brings along a whole renderer of pages.
  const { captureRef } = await import("react-native-view-shot");
  const uri = await captureRef(view, { format, quality, result: "tmpfile" });
  const { width, height } = await Image.getSize(uri);
  return { uri, width, height };
};
