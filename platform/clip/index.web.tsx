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
        if (state === "active") void video.current?.play();
        else video.current?.pause();
      }),
    [],
  );
  return (
    <video
      ref={video}
      src={addressOf(film)}
      poster={addressOf(still)}
      autoPlay
      loop
      muted
      playsInline
      style={{ objectFit: "contain", ...(StyleSheet.flatten(style) as CSSProperties) }}
    />
  );
}
