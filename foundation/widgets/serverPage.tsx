import { useEffect, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";

import sansRegular from "../../assets/fonts/TavikSans-Regular.ttf";
import { ownFiles } from "../../platform/ownFiles";
import { random } from "../../platform/random";
import { WebView } from "../../platform/webView";

import { Loading } from "./loading";

interface ServerPageProps {
  /** A text or a whole page. Its sizes are those of a phone's browser: 1rem is one sixtieth of the width. */
  html: string;
  /** For pages with players. Their scripts run, but reach neither the app nor its storage. */
  runsScripts?: boolean;
  /** Called when somebody presses what has the id "target". */
  onTarget?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What a server wrote in HTML: it has no access to the app, and its links open outside. */
export function ServerPage({ html, runsScripts = false, onTarget, style }: ServerPageProps) {
  const face = useAppFace();
  const [secret] = useState(() => random.uuid());
  if (face === undefined) return <Loading />;
  return (
    <WebView
      source={{
        html: serverDocument({
          html,
          face,
          runsScripts,
          secret,
          hasTarget: onTarget !== undefined,
        }),
      }}
      javaScriptEnabled={runsScripts || onTarget !== undefined}
      linksOutside
      style={style}
      renderLoading={() => <Loading />}
      onMessage={
        onTarget &&
        (({ nativeEvent }) => {
          if (nativeEvent.data === secret) onTarget();
        })
      }
    />
  );
}

let appFace: Promise<string> | undefined;

/** The app's face as an address that holds the data itself; undefined until it is there. */
function useAppFace(): string | undefined {
  const [face, setFace] = useState<string>();
  useEffect(() => {
    appFace ??= ownFiles.asData(sansRegular, "font/ttf").catch((failure: unknown) => {
      // A page can be read without it.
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
  /** A text that nobody can guess: only the app's own script has it. */
  secret: string;
}

/** Pictures may come from old addresses without encryption. */
const serverDocument = ({ html, face, runsScripts, hasTarget, secret }: DocumentParts) => {
  const scripts = runsScripts ? "https: 'unsafe-inline'" : `'nonce-${secret}'`;
  return `<!doctype html>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src https: data:; img-src https: http: data:; style-src https: 'unsafe-inline'; script-src ${scripts}; form-action 'none'">
<style>
@font-face { font-family: "TavikSans-Regular"; src: url("${face}"); }
body { margin: 2rem 2.5rem; font: 2.5rem/1.5 "TavikSans-Regular", sans-serif; overflow-wrap: break-word; text-rendering: geometricPrecision; }
img { max-width: 100%; height: auto; }
#target { text-decoration: underline; cursor: pointer; }
</style>
${hasTarget ? targetScript(secret) : ""}
${html}`;
};

const targetScript = (secret: string) => `<script nonce="${secret}">
const press = ({ target }) => {
  if (target.closest("#target")) window.ReactNativeWebView.postMessage("${secret}");
};
addEventListener("click", press);
addEventListener("keydown", (event) => event.key === "Enter" && press(event));
</script>`;
