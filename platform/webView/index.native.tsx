import { useImperativeHandle, useRef } from "react";
import { WebView as PhoneWebView } from "react-native-webview";

import { links } from "../links";
import { isPage } from "../links/contract";
import { encrypted } from "../network/encrypted";
import type { WebViewProps, WebViewSource } from "./contract";

/** A page leads to others and to those apps that call or write; any other address comes to nothing. */
async function leadOutside(url: string) {
  const opened = isPage(url) ? links.openPage(url) : links.handOver(url);
  if (!(await opened)) console.warn(`Nothing opens ${url.replace(/:.*/s, ":")}`);
}

const shippedPage = (name: string) => `file:///android_asset/${name}`;

function asLoaded(source: WebViewSource) {
  if ("shipped" in source) return { uri: shippedPage(source.shipped) };
  return "uri" in source ? { ...source, uri: encrypted(source.uri) } : source;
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

  const shipped = "shipped" in source ? shippedPage(source.shipped) : undefined;
  const openPage = useRef(shipped);
  const { injectedJavaScript, onLoadStart, onMessage } = props;

  /** The page whose encrypted address was asked for in its place, until any page opens. */
  const raised = useRef("");
  const mayLoad = (url: string) => {
    // "about:" is where pages given as html stand.
    if (url === shipped || /^about:/i.test(url)) return true;
    const secure = encrypted(url);
    if (isPage(url) && !linksOutside) {
      if (secure === url) return true;
      // A server that leads back from there is one for the system's browser.
      if (!shipped && raised.current !== url) {
        raised.current = url;
        view.current?.injectJavaScript(`location.replace(${JSON.stringify(secure)}); true;`);
        return false;
      }
    }
    void leadOutside(url);
    return false;
  };
  return (
    <PhoneWebView
      {...props}
      ref={view}
      source={asLoaded(source)}
      // Else the library opens what is not on the list, whatever it is.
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
        raised.current = "";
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
      onShouldStartLoadWithRequest={({ url }) => mayLoad(url)}
    />
  );
}
