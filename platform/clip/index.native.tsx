import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect, useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import { appState } from "../appState";
import type { ClipProps } from "./contract";

export function Clip({ film, still, style }: ClipProps) {
  const player = useVideoPlayer(film, (started) => {
    started.loop = true;
    started.muted = true;
    started.play();
  });
  const [playing, setPlaying] = useState<number>();
  useEffect(
    () =>
      appState.watch((state) => {
        if (state === "active") player.play();
        else player.pause();
      }),
    [player],
  );
  return (
    <View style={style}>
      {playing !== film && (
        <Image source={still} fadeDuration={0} resizeMode="contain" style={styles.whole} />
      )}
      <VideoView
        player={player}
        nativeControls={false}
        // The default surface would neither fade with its dialog nor let the still show through.
        surfaceType="textureView"
        style={styles.whole}
        onFirstFrameRender={() => setPlaying(film)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { position: "absolute", width: "100%", height: "100%" },
});
