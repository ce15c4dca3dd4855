import type { CaptureView } from "./contract";

export const captureView: CaptureView = async (view, { format = "png", quality = 1 } = {}) => {
  // Loaded on demand, because it includes a renderer for whole pages.
  const { captureRef } = await import("react-native-view-shot");
  const picture = new Image();
  picture.src = await captureRef(view, { format, quality, result: "data-uri" });
  await picture.decode();
  const { src: uri, naturalWidth: width, naturalHeight: height } = picture;
  return { uri, width, height, release: () => undefined };
};
