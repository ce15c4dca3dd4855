import PhonePdf from "react-native-pdf";

import type { PdfViewProps } from "./contract";

export const PdfView = ({ uri, style, onLoaded, onError }: PdfViewProps) => (
  <PhonePdf
    source={{ uri, cache: true }}
    // The library trusts every server unless it is told not to.
    trustAllCerts={false}
    style={[{ flex: 1 }, style]}
    onLoadComplete={onLoaded}
    onError={(error) => {
      onError?.(error instanceof Error ? error : new Error(String(error)));
    }}
  />
);
