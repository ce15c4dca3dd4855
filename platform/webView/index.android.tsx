import { useImperativeHandle, useRef } from "react";
import { Linking } from "react-native";
import { WebView as PhoneWebView } from "react-native-webview";

import { links } from "../links";
import type { WebViewProps } from "./contract";

// "about:" is where pages given as html stand.
const isPageAddress = (url: string) => /^(https?|about):/i.test(url);

/** For numbers and mail addresses. The library's own way asks first which apps there are, and a phone hides them. */
const handToPhone = (url: string) => Linking.openURL(url).catch(() => undefined);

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
      originWhitelist={["*"]}
      renderLoading={renderLoading}
      // The phone's own page about a failure speaks the member's language; the library covers it with an English one.
      renderError={() => <></>}
      startInLoadingState={renderLoading !== undefined}
      // The identity service signs in across sites.
      thirdPartyCookiesEnabled
      setSupportMultipleWindows={false}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
      }}
      onShouldStartLoadWithRequest={({ url }) => {
        if (!isPageAddress(url)) void handToPhone(url);
        else if (!linksOutside || url.startsWith("about:")) return true;
        else void links.openPage(url);
        return false;
      }}
    />
  );
}
