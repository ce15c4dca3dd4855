import { useState } from "react";

import { dynamicToastInfo } from "../../../foundation/feedback/toast";
import { I18n } from "../../../foundation/text/I18n";
import { Loading } from "../../../foundation/widgets/loading";
import { WebView } from "../../../platform/webView";

/** Where the tools are sold in the member's country. */
export function DealerPage({ address }: { address: string }) {
  const [isLoading, setIsLoading] = useState(true);
  const fail = () => {
    setIsLoading(false);
    dynamicToastInfo(I18n.t("errorCode.unExceptionError"), 2);
  };
  return (
    <>
      <WebView
        source={{ uri: address }}
        onLoadProgress={({ nativeEvent }) => {
          if (nativeEvent.progress >= 0.5) setIsLoading(false);
        }}
        onError={fail}
        onHttpError={fail}
      />
      {isLoading && <Loading />}
    </>
  );
}
