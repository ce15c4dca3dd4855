import { Asset } from "expo-asset";
import { type CSSProperties, useEffect, useRef } from "react";
import { StyleSheet } from "react-native";

import { appState } from "../appState";
import type { ClipProps } from "./contract";

const addressOf = (file: number) => Asset.fromModule(file).uri;

export function Clip({ film, still, style }: ClipProps) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(
    () =>
      appState.watch((state) => {
        // `play` rejects when the film is paused or removed before it continues.
        if (state === "active") video.current?.play().catch(() => undefined);
        else video.current?.pause();
      }),
    [],
  );
  return (
    <video
      ref={video}
      src={addressOf(film)}
      autoPlay
      loop
      muted
      playsInline
      style={{
        objectFit: "contain",
        // A background rather than the poster, which disappears as soon as the film starts, a moment before its first
        // frame.
        background: `url("${addressOf(still)}") center / contain no-repeat`,
        ...(StyleSheet.flatten(style) as CSSProperties),
      }}
    />
  );
}
