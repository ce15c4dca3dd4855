import type { RefObject } from "react";
import type { View } from "react-native";

export interface Capture {
  uri: string;
  width: number;
  height: number;
  /** Deletes the picture, for those who have copied it. */
  release: () => void;
}

export interface CaptureOptions {
  format?: "png" | "jpg";
  /** From 0 to 1, for "jpg". */
  quality?: number;
}

/**
 * A picture of everything a view holds, also what has been scrolled away: give it the view inside the scroll
 * view, with `collapsable={false}`.
 */
export type CaptureView = (
  view: RefObject<View | null>,
  options?: CaptureOptions,
) => Promise<Capture>;
