import { useState } from "react";

import { WebView } from "#/platform/webView";

import { dynamicToastInfo } from "../feedback/toast";
import { I18n } from "../text/I18n";
import { Loading } from "./loading";

interface AwaitedPageProps {
  address: string;
  /** What the page says when it is ready. Any other page is, once half of it has loaded. */
  readyMessage?: string;
}

/** A web page in the rest of a screen. Until it is ready or has failed, the overlay lies over it. */
export function AwaitedPage({ address, readyMessage }: AwaitedPageProps) {
  const [isLoading, setLoading] = useState(true);
  const fail = () => {
    setLoading(false);
    dynamicToastInfo(I18n.t("errorCode.unExceptionError"), 2);
  };
  return (
    <>
      <WebView
        source={{ uri: address }}
        onMessage={({ nativeEvent }) => {
          if (nativeEvent.data === readyMessage) setLoading(false);
        }}
        onLoadProgress={({ nativeEvent }) => {
          if (readyMessage === undefined && nativeEvent.progress >= 0.5) setLoading(false);
        }}
        onError={fail}
        onHttpError={fail}
      />
      {isLoading && <Loading />}
    </>
  );
}
