import type { StyleProp, ViewStyle } from "react-native";

export interface PdfViewProps {
  /** An address, the uri of a local file, or "bundle-assets://" and the name of a file in `assets/shipped/`. */
  uri: string;
  style?: StyleProp<ViewStyle>;
  onLoaded?: (pages: number) => void;
  /** Pages count from 1. */
  onPageChanged?: (page: number) => void;
  /** The address that a link in the document leads to. Nothing opens it by itself. */
  onLinkPressed?: (address: string) => void;
  /** The view then stays empty. */
  onError?: (error: Error) => void;
}
