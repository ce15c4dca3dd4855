import { useImperativeHandle, useRef } from "react";
import { WebView as PhoneWebView } from "react-native-webview";

import { links } from "../links";
import type { WebViewProps } from "./contract";

// "about:" is where pages given as html stand. Other schemes go to the phone, which dials or writes a mail.
const pageSchemes = ["http://*", "https://*", "about:*"];

export function WebView({ ref, renderLoading, linksOutside, ...props }: WebViewProps) {
  const view = useRef<PhoneWebView>(null);
  const canGoBack = useRef(false);
  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
    reload: () => view.current?.reload(),
    goBack() {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    },
  }));
  return (
    <PhoneWebView
      {...props}
      ref={view}
      originWhitelist={pageSchemes}
      renderLoading={renderLoading}
      startInLoadingState={renderLoading !== undefined}
      // The identity service signs in across sites, and the app reads its cookies from the common store.
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      setSupportMultipleWindows={false}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
      }}
      onShouldStartLoadWithRequest={
        linksOutside
          ? ({ url }) => {
              if (url.startsWith("about:")) return true;
              void links.openPage(url);
              return false;
            }
          : undefined
      }
    />
  );
}
