import { useEffect, useRef, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { WebView as PhoneWebView } from "react-native-webview";

import { announce } from "../announce";
import { encrypted } from "../network/encrypted";
import type { WebViewProps, WebViewSource } from "./contract";
import { useEndedProcess } from "./endedProcess";
import { leadOutside, leadWindowOutside, usePageLinks } from "./pageLinks";

const phoneBrowser =
  "Mozilla/5.0 (iPhone; CPU iPhone OS 15_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/15.0 Mobile/15E148 Safari/604.1";

/** On a page laid out for desktops the phone enlarges some texts and not others. */
const evenTexts = "<style>html { -webkit-text-size-adjust: 100% }</style>";

function asLoaded(source: WebViewSource) {
  // Resolved relative to the app, whose own path changes with each installation.
  if ("shipped" in source) return { uri: source.shipped };
  return "uri" in source ? { uri: encrypted(source.uri) } : { html: `${source.html}${evenTexts}` };
}

const isFile = (url: string) => /^file:/i.test(url);

export function WebView(all: WebViewProps) {
  const { source, renderLoading, linksOutside, asBrowser, ...props } = all;
  const shipped = "shipped" in source ? source.shipped : undefined;
  const { injectedJavaScript, onLoadProgress, onLoadEnd, onMessage } = props;
  const { view, mayLoad, pageOpened } = usePageLinks({
    isShipped: shipped !== undefined,
    linksOutside,
  });

  const openUrl = useRef("");
  const ended = useEndedProcess(asLoaded(source));
  /** Whether the first load is over. The library misses a load that is interrupted, and would cover it for ever. */
  const [isOver, setOver] = useState(false);

  /** Only the shipped page itself: the phone lets it read no other file. */
  const isShipped = (url: string) =>
    shipped !== undefined && isFile(url) && url.replace(/[?#].*/s, "").endsWith(`/${shipped}`);
  return (
    <PhoneWebView
      {...props}
      key={ended.times}
      ref={view}
      source={ended.source}
      onContentProcessDidTerminate={() => {
        ended.goOnAt(openUrl.current);
        setOver(false);
      }}
      userAgent={asBrowser ? phoneBrowser : undefined}
      // Otherwise the library opens any address that is not on its list, whatever it is.
      originWhitelist={["*"]}
      // For the page's own requests.
      allowUniversalAccessFromFileURLs={shipped !== undefined}
      injectedJavaScript={
        // The library also runs it in every page that follows.
        injectedJavaScript && `if (location.protocol === "file:") { ${injectedJavaScript} }; true;`
      }
      renderLoading={renderLoading && (() => (isOver ? <></> : renderLoading()))}
      // The phone shows nothing when a page fails to load, but provides a message in the member's language.
      renderError={(_domain, _code, description) => <Failure reason={description} />}
      startInLoadingState={renderLoading !== undefined}
      // Otherwise videos play in full screen, and scrolling stops as soon as the finger is lifted.
      allowsInlineMediaPlayback
      decelerationRate="normal"
      onNavigationStateChange={({ url }) => {
        openUrl.current = url;
      }}
      onLoadProgress={(event) => {
        if (event.nativeEvent.progress === 1) setOver(true);
        onLoadProgress?.(event);
      }}
      onLoadEnd={(event) => {
        pageOpened();
        onLoadEnd?.(event);
      }}
      onMessage={
        onMessage &&
        ((event) => {
          if (!shipped || isFile(event.nativeEvent.url)) onMessage(event);
        })
      }
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        isShipped(url) ||
        // The phone also asks about frames inside the page.
        (!isTopFrame && /^(https?|data|blob):/i.test(url)) ||
        mayLoad(url)
      }
      // Otherwise the new window's page would take the place of this one.
      onOpenWindow={shipped === undefined ? undefined : leadWindowOutside}
      onFileDownload={({ nativeEvent }) => void leadOutside(nativeEvent.downloadUrl)}
    />
  );
}

function Failure({ reason }: { reason: string }) {
  useEffect(() => announce(reason), [reason]);
  return (
    <View style={styles.failure}>
      <Text style={styles.reason}>{reason}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  failure: {
    ...StyleSheet.absoluteFill,
    justifyContent: "center",
    padding: 32,
    backgroundColor: "white",
  },
  reason: { fontSize: 16, textAlign: "center" },
});
