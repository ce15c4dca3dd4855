import { useImperativeHandle, useRef } from "react";
import { WebView as PhoneWebView } from "react-native-webview";

import { links } from "../links";
import { opensBesideShipped, type WebViewProps } from "./contract";

// "about:" is where pages given as html stand.
const isPageAddress = (url: string) => /^(https?|about):/i.test(url);

/** For numbers and mail addresses. The library's own way asks first which apps there are, and a phone hides them. */
async function handToPhone(url: string) {
  if (!(await links.handOver(url))) console.warn(`No app opens ${url.replace(/:.*/s, ":")}`);
}

export function WebView({ ref, source, renderLoading, linksOutside, ...props }: WebViewProps) {
  const view = useRef<PhoneWebView>(null);
  const canGoBack = useRef(false);
  useImperativeHandle(ref, () => ({
    reload: () => view.current?.reload(),
    goBack() {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    },
  }));

  const address = "shipped" in source ? { uri: `file:///android_asset/${source.shipped}` } : source;
  const shipped = "shipped" in source && "uri" in address ? address.uri : undefined;
  const openPage = useRef(shipped);
  const { injectedJavaScript, onLoadStart, onMessage } = props;

  const staysInside = (url: string) => {
    if (shipped) return url === shipped || opensBesideShipped(url);
    return isPageAddress(url) && (!linksOutside || url.startsWith("about:"));
  };
  return (
    <PhoneWebView
      {...props}
      ref={view}
      source={address}
      originWhitelist={["*"]}
      // For the page's own requests. The phone's files stay out of its reach all the same.
      allowUniversalAccessFromFileURLs={shipped !== undefined}
      allowFileAccess={false}
      injectedJavaScript={
        // The library runs it in every page that follows, too.
        injectedJavaScript && `if (location.href === "${shipped}") { ${injectedJavaScript} }; true;`
      }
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
      onLoadStart={(event) => {
        openPage.current = event.nativeEvent.url;
        onLoadStart?.(event);
      }}
      onMessage={
        onMessage &&
        ((event) => {
          // A page of another origin is named by it, also when its message comes before the news that it is open.
          const isShipped =
            openPage.current === shipped && !/^https?:/i.test(event.nativeEvent.url);
          if (!shipped || isShipped) onMessage(event);
        })
      }
      onShouldStartLoadWithRequest={({ url }) => {
        if (staysInside(url)) return true;
        if (isPageAddress(url)) void links.openPage(url);
        else void handToPhone(url);
        return false;
      }}
    />
  );
}
