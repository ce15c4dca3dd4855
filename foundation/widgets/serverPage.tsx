import { useEffect, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

import sansRegular from "#/assets/fonts/TavikSans-Regular.ttf";
import { ownFiles } from "#/platform/ownFiles";
import { random } from "#/platform/random";
import { WebView } from "#/platform/webView";

import { Loading } from "./loading";

interface ServerPageProps {
  /** A text or a whole page. Its sizes are for a phone's browser: 1rem is one sixtieth of the width. */
  html: string;
  /**
   * For pages with video players. Their scripts run, but can't access the app or its storage; on the phone their links
   * open in place of the page.
   */
  runsScripts?: boolean;
  /** Called when the element with the id "target" is pressed. */
  onTarget?: () => void;
  /** As high as its text, to scroll together with what is around it. By default it fills the rest of its page. */
  isWhole?: boolean;
  /** The page's background. */
  ground?: string;
  style?: StyleProp<ViewStyle>;
}

/** HTML from a server: it has no access to the app, and links in mere texts open outside. */
export function ServerPage(props: ServerPageProps) {
  const {
    html,
    runsScripts = false,
    onTarget,
    isWhole = false,
    ground = "transparent",
    style,
  } = props;
  const face = useAppFace();
  const [secret] = useState(() => random.uuid());
  const [aspectRatio, setAspectRatio] = useState(1);
  if (face === undefined) return <Loading />;
  const hear = (message: string) => {
    // The page's own scripts do not know the secret.
    if (!message.startsWith(secret)) return;
    const ratio = Number(message.slice(secret.length));
    if (ratio > 0) setAspectRatio(ratio);
    else onTarget?.();
  };
  const page = (
    <WebView
      source={{
        html: serverDocument({
          html,
          face,
          runsScripts,
          secret,
          hasTarget: onTarget !== undefined,
          isWhole,
          ground,
        }),
      }}
      javaScriptEnabled={runsScripts || isWhole || onTarget !== undefined}
      scrollEnabled={!isWhole}
      linksOutside={!runsScripts}
      style={style}
      renderLoading={() => <Loading />}
      onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
    />
  );
  return isWhole ? <View style={{ aspectRatio }}>{page}</View> : page;
}

let appFace: Promise<string> | undefined;

/** The app's font as a data URL; undefined until it has loaded. */
function useAppFace(): string | undefined {
  const [face, setFace] = useState<string>();
  useEffect(() => {
    appFace ??= ownFiles.asData(sansRegular, "font/ttf").catch((failure: unknown) => {
      // The page can be read without it.
      console.warn("Pages of the server go without the app's face.", failure);
      return "";
    });
    let isWanted = true;
    void appFace.then((data) => isWanted && setFace(data));
    return () => {
      isWanted = false;
    };
  }, []);
  return face;
}

interface DocumentParts {
  html: string;
  face: string;
  runsScripts: boolean;
  hasTarget: boolean;
  isWhole: boolean;
  ground: string;
  /** A random text that only the app's own script has. */
  secret: string;
}

/** Old texts refer to pictures and players by http addresses, so upgrade them to https. */
const serverDocument = (parts: DocumentParts) => {
  const { html, face, runsScripts, hasTarget, isWhole, ground, secret } = parts;
  const scripts = runsScripts ? "https: 'unsafe-inline'" : `'nonce-${secret}'`;
  return `<!doctype html>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="upgrade-insecure-requests; default-src https: data:; img-src https: http: data:; style-src https: 'unsafe-inline'; script-src ${scripts}; form-action 'none'">
<style>
@font-face { font-family: "TavikSans-Regular"; src: url("${face}"); }
body { margin: 2rem 2.5rem; font: 2.5rem/1.5 "TavikSans-Regular", sans-serif; overflow-wrap: break-word; text-rendering: geometricPrecision; background: ${ground}; }
img { max-width: 100%; height: auto; }
#target { text-decoration: underline; cursor: pointer; }
</style>
${hasTarget ? targetScript(secret) : ""}
${isWhole ? shapeScript(secret) : ""}
${html}`;
};

const targetScript = (secret: string) => `<script nonce="${secret}">
const press = ({ target }) => {
  if (target.closest("#target")) window.ReactNativeWebView.postMessage("${secret}");
};
addEventListener("click", press);
addEventListener("keydown", (event) => event.key === "Enter" && press(event));
</script>`;

/** Reports the text's width in relation to its height: the page may be scaled down to the screen. */
const shapeScript = (secret: string) => `<script nonce="${secret}">
const page = document.documentElement;
new ResizeObserver(() => {
  window.ReactNativeWebView.postMessage("${secret}" + page.clientWidth / Math.ceil(page.offsetHeight));
}).observe(page);
</script>`;
