import { useState } from "react";
import { ActivityIndicator } from "react-native";
import PhonePdf from "react-native-pdf";

import { encrypted } from "../network/encrypted";
import { uncached } from "../network/uncached";
import type { PdfViewProps } from "./contract";

/** The library keeps whatever has come, also the page of a gateway that answered instead. These are fetched anew. */
const broken = new Set<string>();

export function PdfView(props: PdfViewProps) {
  const { uri, style, onLoaded, onPageChanged, onLinkPressed, onError } = props;
  const [failedUri, setFailedUri] = useState<string>();
  return (
    <PhonePdf
      // Don't cache documents that are part of the app: an update may change them, and the library never refreshes its
      // cache.
      source={{
        uri: encrypted(uri),
        cache: !uri.startsWith("bundle-assets://") && !broken.has(uri),
        headers: uncached,
      }}
      // By default the library trusts the certificate of any server.
      trustAllCerts={false}
      style={[{ flex: 1 }, style]}
      // The library's own indicator is a text, and stays after a failure.
      renderActivityIndicator={() =>
        failedUri === uri ? <></> : <ActivityIndicator size="large" />
      }
      onLoadComplete={(pages) => {
        broken.delete(uri);
        onLoaded?.(pages);
      }}
      onPageChanged={(page) => onPageChanged?.(page)}
      onPressLink={onLinkPressed}
      onError={(error) => {
        broken.add(uri);
        setFailedUri(uri);
        onError?.(error instanceof Error ? error : new Error(String(error)));
      }}
    />
  );
}
