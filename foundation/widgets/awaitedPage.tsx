import { useState } from "react";

import { WebView } from "#/platform/webView";

import { dynamicToastInfo } from "../feedback/toast";
import { I18n } from "../text/I18n";
import { Loading } from "./loading";

interface AwaitedPageProps {
  address: string;
  /**
   * The message that the page posts when it is ready. Without one, the page counts as ready once half of it has loaded.
   */
  readyMessage?: string;
}

/** A web page that fills the rest of a screen, under a loading overlay until it is ready or has failed. */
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
