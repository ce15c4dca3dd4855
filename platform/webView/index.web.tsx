import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { CSSProperties } from "react";
import { type LayoutRectangle, StyleSheet, View } from "react-native";

import { listenForBackKey, pressBack } from "../back";
import { links } from "../links";
import { encrypted } from "../network/encrypted";
import { random } from "../random";
import { servedFile } from "../served";
import { isFrom, type WebViewProps, type WebViewSource } from "./contract";

/** A message from a framed page. */
interface FrameMessage {
  /** Meant for the app. */
  data?: string;
  /** An HTTP error of the page itself, which can't be seen from outside the frame. */
  status?: number;
}

/** Further messages from the bridge in the app's own pages. */
interface BridgeMessage extends FrameMessage {
  hasLoaded?: true;
  /** The address of a "tel:" or "mailto:" link, which a frame can't open. */
  forPhone?: string;
  wantsBack?: true;
}

function asFrameMessage(value: unknown): FrameMessage {
  if (typeof value !== "object" || value === null) return {};
  const { data, status } = value as Record<string, unknown>;
  return {
    data: typeof data === "string" ? data : undefined,
    status: typeof status === "number" ? status : undefined,
  };
}

// Most sites refuse to be framed, and one that does not would appear under the address of the app's page.
const linksOutside = '<base target="_blank">';

/**
 * Gives one of the app's own pages the bridge that a phone's web view adds to every page. It posts its messages through
 * a port: the frame's window and its missing origin would stay the same when a link opens another page, but the port
 * ends with its page. Only this page has the secret with which it hands over the port.
 */
const bridge = (secret: string) => `<script>
{
  const { port1, port2 } = new MessageChannel();
  const tell = (message) => port1.postMessage(message);
  window.ReactNativeWebView = { postMessage: (data) => tell({ data: String(data) }) };
  port1.onmessage = ({ data }) => (0, eval)(data);
  addEventListener("load", () => tell({ hasLoaded: true }));
  addEventListener("click", (event) => {
    const link = event.composedPath().find(({ href }) => /^(tel|mailto):/.test(href));
    if (!link) return;
    event.preventDefault();
    tell({ forPhone: link.href });
  });
  addEventListener("keydown", ({ key, isComposing }) => {
    if (key === "Escape" && !isComposing) tell({ wantsBack: true });
  }, true);
  parent.postMessage("${secret}", "*", [port2]);
}
</script>`;

const phoneLayoutWidth = 980;
const namesViewport = /<meta\b[^>]*\bname=["']?viewport\b/i;

/** A phone lays out a page without a viewport tag as wide as for a desktop, and then shrinks it to the screen. */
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

/** The text of a shipped page, once it is loaded. */
function useShippedPage(name: string | undefined): string | undefined {
  const [text, setText] = useState<string>();
  useEffect(() => {
    if (!name) return undefined;
    const end = new AbortController();
    const load = async () => {
      const reply = await fetch(servedFile(name), { signal: end.signal });
      if (!reply.ok) throw new Error(`${reply.status}`);
      setText(await reply.text());
    };
    load().catch((failure: unknown) => {
      if (!end.signal.aborted) console.warn(`${name} did not load.`, failure);
    });
    return () => end.abort();
  }, [name]);
  return text;
}

export function WebView({ source, ...props }: WebViewProps) {
  const shipped = useShippedPage("shipped" in source ? source.shipped : undefined);
  if (!("shipped" in source)) return <Frame source={source} {...props} />;
  return shipped === undefined ? null : <Frame source={{ html: shipped }} {...props} />;
}

const leadsElsewhere = async (url: string): Promise<boolean> =>
  (await fetch(url, { method: "HEAD", redirect: "manual" })).type === "opaqueredirect";

interface FrameProps extends WebViewProps {
  source: Exclude<WebViewSource, { shipped: string }>;
}

function Frame({
  source,
  style,
  testID,
  javaScriptEnabled = true,
  injectedJavaScript,
  renderLoading,
  ...on
}: FrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loadedPage, setLoadedPage] = useState("");
  const [room, setRoom] = useState<LayoutRectangle>();
  const [secret] = useState(() => random.uuid());

  const own = "html" in source ? source : undefined;
  const url = "uri" in source ? encrypted(source.uri) : "about:blank";
  const page = own && `${linksOutside}${javaScriptEnabled ? bridge(secret) : ""}${own.html}`;
  const wantedPage = page ?? url;

  const begin = useEffectEvent(() => {
    on.onLoadStart?.({ nativeEvent: { url } });
    on.onLoadProgress?.({ nativeEvent: { url, progress: 0.1 } });
  });
  useEffect(() => {
    begin();
  }, [wantedPage]);

  const tell = ({ data, status }: FrameMessage, sender: string) => {
    if (data !== undefined) on.onMessage?.({ nativeEvent: { url: sender, data } });
    if (status !== undefined) on.onHttpError?.({ nativeEvent: { url, statusCode: status } });
  };
  const hearOwnPage = useEffectEvent((message: BridgeMessage, port: MessagePort) => {
    if (message.hasLoaded && injectedJavaScript) port.postMessage(injectedJavaScript);
    if (message.forPhone) void links.handOver(message.forPhone);
    if (message.wantsBack) pressBack();
    tell(message, url);
  });
  const hear = useEffectEvent((event: MessageEvent<unknown>) => {
    if (event.source !== frame.current?.contentWindow) return;
    const [port] = event.ports;
    if (!own) {
      // Reported with the origin that has really sent it, whichever page the links have opened meanwhile.
      if (event.origin !== "null") tell(asFrameMessage(event.data), event.origin);
    } else if (port && event.data === secret) {
      port.onmessage = ({ data }) => hearOwnPage(data as BridgeMessage, port);
    }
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
    // Pages with an address keep their own cookies. The app's own HTML must not reach into the app, which it can't
    // without scripts.
    !(own && javaScriptEnabled) && "allow-same-origin",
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
        // Named like the page around it, which is the name that people know.
        title={document.title}
        sandbox={sandbox.filter(Boolean).join(" ")}
        style={{
          border: 0,
          width: "100%",
          height: "100%",
          flex: 1,
          ...(isShrunk && room && asOnPhone(room)),
        }}
        {...(page === undefined ? { src: url } : { srcDoc: page })}
        onLoad={({ currentTarget }) => {
          // Key presses stay inside a framed page, so listen there, too. For pages of another origin that is
          // impossible.
          if (currentTarget.contentDocument) listenForBackKey(currentTarget.contentDocument);
          setLoadedPage(wantedPage);
          const end = (hasLoaded: boolean) => {
            if (hasLoaded) on.onLoadProgress?.({ nativeEvent: { url, progress: 1 } });
            else on.onError?.({ nativeEvent: { url, description: "No answer." } });
            on.onLoadEnd?.({ nativeEvent: { url } });
          };
          const isFirstPage = !own && loadedPage !== wantedPage;
          // When a page fails to load, the browser shows its own error page, which can't be accessed. Nor can the page
          // of another server to which this one leads on.
          if (isFirstPage && isFrom(window.origin, url) && !currentTarget.contentDocument)
            leadsElsewhere(url).then(end, () => end(false));
          else end(true);
        }}
      />
      {loadedPage !== wantedPage && renderLoading && (
        <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>
      )}
    </View>
  );
}
