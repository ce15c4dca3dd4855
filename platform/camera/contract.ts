import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export interface Barcode {
  data: string;
  /** "QR_CODE" or "DATA_MATRIX"; `type` says the same in the words of the camera library. */
  format: BarcodeFormat;
  type: string;
}
export type BarcodeFormat = "QR_CODE" | "DATA_MATRIX";

export interface TextEvent {
  type: "textBlock";
  textBlocks: { value: string }[];
}

export interface Still {
  uri: string;
  width: number;
  height: number;
  /** JPEG in base64, without the "data:" part. */
  base64: string;
}

export interface CameraHandle {
  /** A JPEG of half quality that stays out of the phone's gallery. */
  takePicture(): Promise<Still>;
}

/**
 * Live picture of the back camera. It needs the camera permission. Codes are QR and Data Matrix alone, dark on
 * light and light on dark; each one is reported once as long as it stays in sight.
 */
export interface CameraViewProps {
  ref?: Ref<CameraHandle>;
  style?: StyleProp<ViewStyle>;
  torch?: boolean;
  /** Absent: no codes are looked for. */
  onBarcodes?: (event: { barcodes: Barcode[] }) => void;
  /** Absent: no text is looked for, and its reader is not loaded. Comes once for each picture that holds text. */
  onText?: (event: TextEvent) => void;
  /** The camera cannot be opened, or there is none. */
  onFailure?: (error: Error) => void;
}
