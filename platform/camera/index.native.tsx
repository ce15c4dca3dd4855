import { CameraView as PhoneCameraView } from "expo-camera";
import { File } from "expo-file-system";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import { View } from "react-native";

import type { Barcode, CameraViewProps, Still } from "./contract";
import { watchCamera } from "./interruptions";
import { barcodeOf, kinds } from "./phoneCodes";
import { photoSize } from "./photoSize";
import { lightCodesIn, textsIn } from "./stillReader";
import { newStills } from "./stills";

/** After so long without a code in the live picture, take a still and search it for codes that are light on dark. */
const patienceMs = 1000;
/** Wide enough for a code that fills a third of the picture; inverting larger pictures takes too long. */
const negativeWidth = 640;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

function remove(uri: string): void {
  const file = new File(uri);
  if (file.exists) file.delete();
}

async function takeWith(camera: PhoneCameraView): Promise<Still> {
  const options = { quality: 0.5, base64: true, shutterSound: false };
  const { uri, width, height, base64 = "" } = await camera.takePictureAsync(options);
  return { uri, width, height, base64 };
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
  takesPhotos = false,
  onReady,
  onBarcodes,
  onText,
  onFailure,
}: CameraViewProps) {
  const camera = useRef<PhoneCameraView>(null);
  const lastCodeAt = useRef(0);
  const [stills] = useState(newStills);
  const take = () => stills.take(() => (camera.current ? takeWith(camera.current) : undefined));
  useImperativeHandle(ref, () => ({ takePicture: take }));
  const setReady = (isReady: boolean) => {
    stills.setReady(isReady);
    onReady?.(isReady);
  };
  const tellInterruption = useEffectEvent(setReady);
  useEffect(() => watchCamera((runs) => tellInterruption(runs)), []);

  const tellCodes = (barcodes: Barcode[]) => {
    lastCodeAt.current = Date.now();
    if (barcodes.length > 0) onBarcodes?.({ barcodes });
  };

  const searchStill = useEffectEvent(async (isGone: () => boolean) => {
    const wantsCodes = onBarcodes !== undefined && Date.now() - lastCodeAt.current > patienceMs;
    if (!stills.isReady() || (!wantsCodes && !onText)) return;
    const still = await take();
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
        // A still can fail while the phone is being turned or is busy; the next one may work.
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
    // An iPhone's camera goes dark for good when its view moves to another parent, which happens when React Native
    // flattens the views around it.
    <View collapsable={false} style={[{ flex: 1 }, style]}>
      <PhoneCameraView
        ref={camera}
        style={{ flex: 1 }}
        facing="back"
        mute
        animateShutter={false}
        enableTorch={torch}
        pictureSize={takesPhotos ? photoSize : "1280x720"}
        // Without it an Android phone shows only the middle of what it takes.
        ratio={takesPhotos ? "4:3" : undefined}
        // Otherwise an iPhone that is locked to portrait turns what is photographed sideways.
        responsiveOrientationWhenOrientationLocked={takesPhotos}
        barcodeScannerSettings={{ barcodeTypes: kinds }}
        onBarcodeScanned={
          onBarcodes
            ? (found) => {
                tellCodes([barcodeOf(found)]);
              }
            : undefined
        }
        onCameraReady={() => setReady(true)}
        onMountError={({ message }) => {
          onFailure?.(new Error(message));
        }}
      />
    </View>
  );
}
