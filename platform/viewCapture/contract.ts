import type { RefObject } from "react";
import type { View } from "react-native";

export interface Capture {
  uri: string;
  width: number;
  height: number;
  /** Deletes the picture. Call it once you have a copy. */
  release: () => void;
}

export interface CaptureOptions {
  format?: "png" | "jpg";
  /** From 0 to 1, for "jpg". */
  quality?: number;
}

/**
 * Takes a picture of everything in a view, including what is scrolled out of sight: pass the view inside the scroll
 * view, with `collapsable={false}`.
 */
export type CaptureView = (
  view: RefObject<View | null>,
  options?: CaptureOptions,
) => Promise<Capture>;
