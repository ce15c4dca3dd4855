import { useRef } from "react";
import { WebView as PhoneWebView } from "react-native-webview";

import { encrypted } from "../network/encrypted";
import type { WebViewProps, WebViewSource } from "./contract";
import { useEndedProcess } from "./endedProcess";
import { leadWindowOutside, usePageLinks } from "./pageLinks";

const phoneBrowser =
  "Mozilla/5.0 (Linux; Android 11; Pixel 5) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/90.0.4430.91 Mobile Safari/537.36";

const shippedPage = (name: string) => `file:///android_asset/${name}`;

function asLoaded(source: WebViewSource) {
  if ("shipped" in source) return { uri: shippedPage(source.shipped) };
  return "uri" in source ? { uri: encrypted(source.uri) } : { html: source.html };
}

export function WebView(all: WebViewProps) {
  const {
    source,
    renderLoading,
    linksOutside,
    asBrowser,
    geolocationEnabled = false,
    ...props
  } = all;
  const shipped = "shipped" in source ? shippedPage(source.shipped) : undefined;
  const openPage = useRef(shipped);
  const ended = useEndedProcess(asLoaded(source));
  const { injectedJavaScript, onLoadStart, onMessage } = props;
  const { view, mayLoad, pageOpened } = usePageLinks({
    isShipped: shipped !== undefined,
    linksOutside,
  });
  return (
    <PhoneWebView
      {...props}
      key={ended.times}
      ref={view}
      source={ended.source}
      onRenderProcessGone={() => ended.goOnAt(openPage.current ?? "")}
      userAgent={asBrowser ? phoneBrowser : undefined}
      geolocationEnabled={geolocationEnabled}
      // Otherwise the library opens any address that is not on its list, whatever it is.
      originWhitelist={["*"]}
      // For the page's own requests. The phone's files stay inaccessible nevertheless.
      allowUniversalAccessFromFileURLs={shipped !== undefined}
      allowFileAccess={false}
      injectedJavaScript={
        // The library also runs it in every page that follows.
        injectedJavaScript && `if (location.href === "${shipped}") { ${injectedJavaScript} }; true;`
      }
      renderLoading={renderLoading}
      // The phone's own error page is in the member's language; the library would cover it with an English one.
      renderError={() => <></>}
      startInLoadingState={renderLoading !== undefined}
      // The identity service signs in across sites.
      thirdPartyCookiesEnabled
      // Otherwise the new window's page would take the place of this one.
      setSupportMultipleWindows={shipped !== undefined}
      onOpenWindow={shipped === undefined ? undefined : leadWindowOutside}
      onLoadStart={(event) => {
        openPage.current = event.nativeEvent.url;
        pageOpened();
        onLoadStart?.(event);
      }}
      onMessage={
        onMessage &&
        ((event) => {
          // A page of another origin is named by it, even when its message arrives before the event that it is open.
          const isShipped =
            openPage.current === shipped && !/^https?:/i.test(event.nativeEvent.url);
          if (!shipped || isShipped) onMessage(event);
        })
      }
      onShouldStartLoadWithRequest={({ url }) => url === shipped || mayLoad(url)}
    />
  );
}
