import type { StyleProp, ViewStyle } from "react-native";

export interface PdfViewProps {
  /** An address, the URI of a local file, or "bundle-assets://" and the name of a file in `assets/shipped/`. */
  uri: string;
  style?: StyleProp<ViewStyle>;
  onLoaded?: (pages: number) => void;
  /** Pages count from 1. */
  onPageChanged?: (page: number) => void;
  /** Called with the address of a pressed link, which does not open by itself. */
  onLinkPressed?: (address: string) => void;
  /** The view stays empty then. */
  onError?: (error: Error) => void;
}
