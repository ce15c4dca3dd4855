import type { StyleProp, ViewStyle } from "react-native";

export interface PdfViewProps {
  /** An address, or the uri of a local file. */
  uri: string;
  style?: StyleProp<ViewStyle>;
  onLoaded?: (pages: number) => void;
  onError?: (error: Error) => void;
}
