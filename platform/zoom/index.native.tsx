import { useState } from "react";
import { type LayoutRectangle, StyleSheet, View } from "react-native";
import { ResumableZoom } from "react-native-zoom-toolkit";

import type { ZoomProps } from "./contract";

export function Zoom({ children, maxScale = 4, onSwipe }: ZoomProps) {
  const [room, setRoom] = useState<LayoutRectangle>();
  return (
    <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
      {room && (
        <ResumableZoom
          maxScale={maxScale}
          onSwipe={(direction) => {
            if (direction === "left" || direction === "right") onSwipe?.(direction);
          }}
        >
          {/* The library is as large as its content, so a picture that fills its parent would have no size. */}
          <View style={{ width: room.width, height: room.height }}>{children}</View>
        </ResumableZoom>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ room: { flex: 1 } });
