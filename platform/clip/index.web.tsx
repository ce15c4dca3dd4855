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
        // A film that is paused or taken away before it goes on refuses.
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
        // Not the poster: that goes as soon as the film starts, a moment before there is a picture of it.
        background: `url("${addressOf(still)}") center / contain no-repeat`,
        ...(StyleSheet.flatten(style) as CSSProperties),
      }}
    />
  );
}
