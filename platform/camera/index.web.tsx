import { useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";
import { View } from "react-native";

import type { CameraViewProps } from "./contract";

/** The longer side of the picture that is searched for codes: enough for a small one at arm's length. */
const searchedLength = 1280;
const pauseMs = 60;

const pause = () => new Promise((resolve) => setTimeout(resolve, pauseMs));

function penOf(canvas: HTMLCanvasElement, width: number, height: number): CanvasRenderingContext2D {
  canvas.width = Math.round(width);
  canvas.height = Math.round(height);
  const pen = canvas.getContext("2d", { willReadFrequently: true });
  if (!pen) throw new Error("The browser draws no pictures");
  return pen;
}

function drawAll(
  video: HTMLVideoElement,
  canvas: HTMLCanvasElement,
  maxLength = Infinity,
): CanvasRenderingContext2D {
  const { videoWidth, videoHeight } = video;
  const scale = Math.min(1, maxLength / Math.max(videoWidth, videoHeight));
  const pen = penOf(canvas, videoWidth * scale, videoHeight * scale);
  pen.drawImage(video, 0, 0, canvas.width, canvas.height);
  return pen;
}

/**
 * Only the square in the middle, where a nameplate is held: reading text takes long, and longer for every line around
 * it.
 */
function drawMiddle(video: HTMLVideoElement, canvas: HTMLCanvasElement): void {
  const { videoWidth, videoHeight } = video;
  const side = Math.min(videoWidth, videoHeight);
  penOf(canvas, side, side).drawImage(video, (side - videoWidth) / 2, (side - videoHeight) / 2);
}

const hasPicture = (video: HTMLVideoElement | null): video is HTMLVideoElement =>
  video !== null && video.videoWidth > 0;

export function CameraView({
  ref,
  style,
  torch = false,
  takesPhotos = false,
  onReady,
  onBarcodes,
  onText,
  onFailure,
}: CameraViewProps) {
  const video = useRef<HTMLVideoElement>(null);
  const track = useRef<MediaStreamTrack>(undefined);

  useImperativeHandle(ref, () => ({
    async takePicture() {
      if (!hasPicture(video.current)) throw new Error("The camera shows no picture yet");
      const canvas = document.createElement("canvas");
      drawAll(video.current, canvas);
      const uri = canvas.toDataURL("image/jpeg", 0.5);
      return {
        uri,
        width: canvas.width,
        height: canvas.height,
        base64: uri.slice(uri.indexOf(",") + 1),
      };
    },
  }));

  const fail = useEffectEvent((cause: unknown) => {
    onFailure?.(cause instanceof Error ? cause : new Error(String(cause)));
  });
  const tellReady = useEffectEvent(() => onReady?.(true));
  const tellCodes = useEffectEvent<NonNullable<typeof onBarcodes>>((event) => onBarcodes?.(event));
  const tellText = useEffectEvent<NonNullable<typeof onText>>((event) => onText?.(event));

  useEffect(() => {
    let gone = false;
    let stream: MediaStream | undefined;
    const end = () => {
      for (const part of stream?.getTracks() ?? []) part.stop();
    };
    navigator.mediaDevices
      .getUserMedia({
        video: { facingMode: "environment", width: { ideal: 1920 }, height: { ideal: 1080 } },
      })
      .then(async (opened) => {
        stream = opened;
        // The screen may have been left while the camera was opening.
        if (gone || !video.current) {
          end();
          return;
        }
        track.current = opened.getVideoTracks()[0];
        video.current.srcObject = opened;
        await video.current.play();
        tellReady();
      })
      .catch((error: unknown) => {
        if (!gone) fail(error);
      });
    return () => {
      gone = true;
      end();
    };
  }, []);

  useEffect(() => {
    // Cameras without a light reject this, which does no harm.
    const light = { advanced: [{ torch }] } as unknown as MediaTrackConstraints;
    track.current?.applyConstraints(light).catch(() => undefined);
  }, [torch]);

  const readsCodes = onBarcodes !== undefined;
  useEffect(() => {
    if (!readsCodes) return undefined;
    let gone = false;
    const read = async () => {
      const { readCodes } = await import("./codeReader");
      const canvas = document.createElement("canvas");
      while (!gone) {
        if (hasPicture(video.current)) {
          const pen = drawAll(video.current, canvas, searchedLength);
          const barcodes = await readCodes(pen.getImageData(0, 0, canvas.width, canvas.height));
          // eslint-disable-next-line typescript/no-unnecessary-condition -- the screen may be left while reading
          if (barcodes.length > 0 && !gone) tellCodes({ barcodes });
        }
        await pause();
      }
    };
    read().catch((error: unknown) => {
      fail(error);
    });
    return () => {
      gone = true;
    };
  }, [readsCodes]);

  const readsText = onText !== undefined;
  useEffect(() => {
    if (!readsText) return undefined;
    let gone = false;
    const read = async () => {
      const { startTextReader } = await import("./textReader");
      const reader = await startTextReader();
      const canvas = document.createElement("canvas");
      while (!gone) {
        if (hasPicture(video.current)) {
          drawMiddle(video.current, canvas);
          const lines = await reader.read(canvas);
          if (lines.length > 0 && !gone)
            tellText({ type: "textBlock", textBlocks: lines.map((value) => ({ value })) });
        }
        await pause();
      }
      reader.close();
    };
    read().catch((error: unknown) => {
      fail(error);
    });
    return () => {
      gone = true;
    };
  }, [readsText]);

  return (
    <View style={[{ flex: 1, overflow: "hidden", backgroundColor: "black" }, style]}>
      <video
        ref={video}
        muted
        playsInline
        style={{ width: "100%", height: "100%", objectFit: takesPhotos ? "contain" : "cover" }}
      />
    </View>
  );
}
