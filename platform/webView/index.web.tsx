import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import type { CSSProperties } from "react";
import { type LayoutRectangle, StyleSheet, View } from "react-native";

import type { WebViewProps } from "./contract";

/**
 * What framed pages tell: `data` is a message for the app, `status` an HTTP failure of the page itself, which
 * no frame reports from outside.
 */
interface FrameMessage {
  data?: string;
  status?: number;
}

function asFrameMessage(value: unknown): FrameMessage {
  if (typeof value !== "object" || value === null) return {};
  const { data, status } = value as Record<string, unknown>;
  return {
    data: typeof data === "string" ? data : undefined,
    status: typeof status === "number" ? status : undefined,
  };
}

// Most sites refuse to stand in a frame, and one that does not would speak in the name of the app's page.
const linksOutside = '<base target="_blank">';

/** Gives a page of the app's own the bridge that a phone's web view puts into every page. */
const bridge = (first: string) => `<script>
window.ReactNativeWebView = { postMessage: (data) => parent.postMessage({ data: String(data) }, "*") };
addEventListener("message", (event) => { if (event.source === parent && event.data.run) (0, eval)(event.data.run); });
${first}
</script>`;

const phoneLayoutWidth = 980;
const namesViewport = /<meta\b[^>]*\bname=["']?viewport\b/i;

/** A phone lays out a page that names no viewport as wide as one for a desk, and then shrinks it to the screen. */
function asOnPhone(room: { width: number; height: number }): CSSProperties {
  const scale = room.width / phoneLayoutWidth;
  return {
    position: "absolute",
    width: phoneLayoutWidth,
    height: room.height / scale,
    transform: `scale(${scale})`,
    transformOrigin: "0 0",
  };
}

export function WebView({
  ref,
  source,
  style,
  testID,
  javaScriptEnabled = true,
  injectedJavaScript,
  injectedJavaScriptBeforeContentLoaded = "",
  renderLoading,
  ...on
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [visit, setVisit] = useState(0);
  const [loadedPage, setLoadedPage] = useState("");
  const [room, setRoom] = useState<LayoutRectangle>();

  const own = "html" in source ? source : undefined;
  const url = "uri" in source ? source.uri : (source.baseUrl ?? "about:blank");
  const page = own
    ? `${linksOutside}${javaScriptEnabled ? bridge(injectedJavaScriptBeforeContentLoaded) : ""}${own.html}`
    : undefined;
  const wantedPage = `${visit} ${page ?? url}`;
  const injectJavaScript = (run: string) => frame.current?.contentWindow?.postMessage({ run }, "*");

  useImperativeHandle(ref, () => ({
    injectJavaScript,
    reload: () => {
      setVisit((count) => count + 1);
    },
    // A frame's history belongs to the browser's own back button.
    goBack: () => false,
  }));

  const begin = useEffectEvent(() => {
    on.onLoadStart?.({ nativeEvent: { url } });
    on.onLoadProgress?.({ nativeEvent: { url, progress: 0.1 } });
  });
  useEffect(() => {
    begin();
  }, [wantedPage]);

  const hear = useEffectEvent((event: MessageEvent<unknown>) => {
    if (event.source !== frame.current?.contentWindow) return;
    // Only html given by the app stands without an origin. All other senders are named by the origin that really
    // sent this, wherever the links of the first page have led meanwhile.
    if (event.origin === "null" && !own) return;
    const sender = event.origin === "null" ? url : event.origin;
    const { data, status } = asFrameMessage(event.data);
    if (data !== undefined) on.onMessage?.({ nativeEvent: { url: sender, data } });
    if (status !== undefined) on.onHttpError?.({ nativeEvent: { url, statusCode: status } });
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => {
      hear(event);
    };
    window.addEventListener("message", listener);
    return () => {
      window.removeEventListener("message", listener);
    };
  }, []);

  const sandbox = [
    "allow-popups allow-popups-to-escape-sandbox allow-forms allow-modals",
    javaScriptEnabled && "allow-scripts",
    // Pages with an address keep their own cookies; the app's html must not reach into the app.
    !own && "allow-same-origin",
  ];
  const isShrunk = own && !namesViewport.test(own.html);
  return (
    <View
      style={[{ flex: 1, overflow: "hidden" }, style]}
      testID={testID}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}
    >
      <iframe
        // Chromium never paints a sandboxed frame whose page is replaced before the first one has loaded.
        key={wantedPage}
        ref={frame}
        title={own ? undefined : url}
        sandbox={sandbox.filter(Boolean).join(" ")}
        style={{
          border: 0,
          width: "100%",
          height: "100%",
          flex: 1,
          ...(isShrunk && room && asOnPhone(room)),
        }}
        {...(page === undefined ? { src: url } : { srcDoc: page })}
        onLoad={() => {
          setLoadedPage(wantedPage);
          if (injectedJavaScript) injectJavaScript(injectedJavaScript);
          on.onLoadProgress?.({ nativeEvent: { url, progress: 1 } });
          on.onLoadEnd?.({ nativeEvent: { url } });
        }}
      />
      {loadedPage !== wantedPage && renderLoading && (
        <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>
      )}
    </View>
  );
}
