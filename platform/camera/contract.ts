import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export interface Barcode {
  data: string;
  /** "QR_CODE" or "DATA_MATRIX"; `type` is the camera library's name for the same. */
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
  /** A JPEG of half quality, which is not saved in the phone's gallery. */
  takePicture(): Promise<Still>;
}

/**
 * Live picture of the back camera, which needs the camera permission. It detects QR and Data Matrix codes only, dark on
 * light and light on dark, and reports them again and again while they stay in view.
 */
export interface CameraViewProps {
  ref?: Ref<CameraHandle>;
  style?: StyleProp<ViewStyle>;
  torch?: boolean;
  /**
   * For the member's own photos: sharp enough to read an invoice, and with all that the view shows. Otherwise pictures
   * are just large enough for codes.
   */
  takesPhotos?: boolean;
  /** Whether a picture can be taken now. */
  onReady?: (isReady: boolean) => void;
  /** Without it the view does not look for codes. */
  onBarcodes?: (event: { barcodes: Barcode[] }) => void;
  /** Called for each picture that contains text. Without it the text reader is not even loaded. */
  onText?: (event: TextEvent) => void;
  /** The camera can't be opened, or there is none. */
  onFailure?: (error: Error) => void;
}
