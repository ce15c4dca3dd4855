import { useState } from "react";
import { ActivityIndicator } from "react-native";
import PhonePdf from "react-native-pdf";

import { encrypted } from "../network/encrypted";
import { uncached } from "../network/uncached";
import type { PdfViewProps } from "./contract";

export function PdfView(props: PdfViewProps) {
  const { uri, style, onLoaded, onPageChanged, onLinkPressed, onError } = props;
  const [failedUri, setFailedUri] = useState<string>();
  return (
    <PhonePdf
      // An update of the app may bring a document anew, and the library never looks at a cached one again.
      source={{
        uri: encrypted(uri),
        cache: !uri.startsWith("bundle-assets://"),
        headers: uncached,
      }}
      // The library trusts every server unless it is told not to.
      trustAllCerts={false}
      style={[{ flex: 1 }, style]}
      // The library's own sign is a text, and stays after a failure.
      renderActivityIndicator={() =>
        failedUri === uri ? <></> : <ActivityIndicator size="large" />
      }
      onLoadComplete={(pages) => onLoaded?.(pages)}
      onPageChanged={(page) => onPageChanged?.(page)}
      onPressLink={onLinkPressed}
      onError={(error) => {
        setFailedUri(uri);
        onError?.(error instanceof Error ? error : new Error(String(error)));
      }}
    />
  );
}
