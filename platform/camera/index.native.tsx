import { CameraView as PhoneCameraView } from "expo-camera";
import { File } from "expo-file-system";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";

import type { Barcode, CameraViewProps, Still } from "./contract";
import { barcodeOf, kinds } from "./phoneCodes";
import { lightCodesIn, textsIn } from "./stillReader";

/** So long the live picture may show nothing before a still is searched for codes that are light on dark. */
const patienceMs = 1000;
/** Wide enough for a code that fills a third of the picture; larger ones take too long to turn. */
const negativeWidth = 640;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

function remove(uri: string): void {
  const file = new File(uri);
  if (file.exists) file.delete();
}

async function readInvertedCodes(still: Still): Promise<Barcode[]> {
  const small = await ImageManipulator.manipulate(still.uri)
    .resize({ width: negativeWidth })
    .renderAsync();
  const { uri } = await small.saveAsync({ format: SaveFormat.JPEG });
  try {
    return await lightCodesIn(await new File(uri).bytes());
  } finally {
    remove(uri);
  }
}

export function CameraView({
  ref,
  style,
  torch = false,
  onBarcodes,
  onText,
  onFailure,
}: CameraViewProps) {
  const camera = useRef<PhoneCameraView>(null);
  const ready = useRef(false);
  const lastCodeAt = useRef(0);
  const taking = useRef<Promise<unknown>>(Promise.resolve());

  // The camera takes one still at a time, and the member's own comes between those that are searched.
  const takePicture = (): Promise<Still> => {
    const taken = taking.current.then(async () => {
      const still = ready.current
        ? await camera.current?.takePictureAsync({
            quality: 0.5,
            base64: true,
            shutterSound: false,
          })
        : undefined;
      if (!still) throw new Error("The camera shows no picture yet");
      const { uri, width, height, base64 = "" } = still;
      return { uri, width, height, base64 };
    });
    taking.current = taken.catch(() => undefined);
    return taken;
  };
  useImperativeHandle(ref, () => ({ takePicture }));

  const tellCodes = (barcodes: Barcode[]) => {
    lastCodeAt.current = Date.now();
    if (barcodes.length > 0) onBarcodes?.({ barcodes });
  };

  const searchStill = useEffectEvent(async (isGone: () => boolean) => {
    const wantsCodes = onBarcodes !== undefined && Date.now() - lastCodeAt.current > patienceMs;
    if (!ready.current || (!wantsCodes && !onText)) return;
    const still = await takePicture();
    try {
      if (onText) {
        const lines = await textsIn(still.uri);
        if (lines.length > 0 && !isGone())
          onText({ type: "textBlock", textBlocks: lines.map((value) => ({ value })) });
      }
      if (wantsCodes) {
        const barcodes = await readInvertedCodes(still);
        if (barcodes.length > 0 && !isGone()) tellCodes(barcodes);
      }
    } finally {
      remove(still.uri);
    }
  });

  const searches = onBarcodes !== undefined || onText !== undefined;
  useEffect(() => {
    if (!searches) return undefined;
    let gone = false;
    lastCodeAt.current = Date.now();
    const search = async () => {
      while (!gone) {
        // A still can fail while the phone turns or is busy; the next one may not.
        await searchStill(() => gone).catch(() => undefined);
        await pause(100);
      }
    };
    void search();
    return () => {
      gone = true;
    };
  }, [searches]);

  return (
    <PhoneCameraView
      ref={camera}
      style={[{ flex: 1 }, style]}
      facing="back"
      mute
      animateShutter={false}
      enableTorch={torch}
      pictureSize="1280x720"
      barcodeScannerSettings={{ barcodeTypes: kinds }}
      onBarcodeScanned={
        onBarcodes
          ? (found) => {
              tellCodes([barcodeOf(found)]);
            }
          : undefined
      }
      onCameraReady={() => {
        ready.current = true;
      }}
      onMountError={({ message }) => {
        onFailure?.(new Error(message));
      }}
    />
  );
}
