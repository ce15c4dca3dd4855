import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type WebViewSource =
  | { uri: string }
  | { html: string }
  /**
   * A page in `assets/shipped/`. Its links may lead to others; only while it is open itself does `injectedJavaScript`
   * run, and does `onMessage` hear anything.
   */
  | { shipped: string };

interface PageEvent<T = object> {
  nativeEvent: { url: string } & T;
}

/** The props of react-native-webview that the app uses, with the same meaning. */
export interface WebViewProps {
  source: WebViewSource;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** The page sees the phone's browser: some sign-in providers refuse the web views of apps. */
  asBrowser?: boolean;
  /** Off for pages that only show something; then they can post no messages either. */
  javaScriptEnabled?: boolean;
  /** Off for a page in the middle of others that scroll: an iPhone's would keep the finger's moves to itself. */
  scrollEnabled?: boolean;
  /** Runs in a shipped page each time that it has loaded. */
  injectedJavaScript?: string;
  /** Draws the cover that lies over the page until its first load has ended. */
  renderLoading?: () => ReactElement;
  onLoadStart?: (event: PageEvent) => void;
  /** `progress` runs from 0 to 1. */
  onLoadProgress?: (event: PageEvent<{ progress: number }>) => void;
  /** After a page is there, and after it failed. */
  onLoadEnd?: (event: PageEvent) => void;
  onError?: (event: PageEvent<{ description: string }>) => void;
  onHttpError?: (event: PageEvent<{ statusCode: number }>) => void;
  /**
   * What the page hands to `window.ReactNativeWebView.postMessage(text)`. `url` begins with the origin of the
   * page that sent it: a message that opens accounts or screens is taken only from the expected one
   * (`isFrom`). Pages given as html have "about:blank".
   */
  onMessage?: (event: PageEvent<{ data: string }>) => void;
  /** Links open in the system's browser, and the page stays. In the browser, pages given as html always do so. */
  linksOutside?: boolean;
}

/** Whether a message or page address belongs to the origin of `expected`. */
export function isFrom(expected: string, url: string): boolean {
  const origin = originOf(expected);
  return origin !== undefined && origin === originOf(url);
}

function originOf(address: string): string | undefined {
  return /^(https?:\/\/[^/?#\\@]+)(?:[/?#]|$)/i.exec(address)?.[1]?.toLowerCase();
}
