import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type WebViewSource =
  | { uri: string }
  | { html: string }
  /**
   * A page in `assets/shipped/`. What it opens in a new window appears in the system's browser. Another page can take its
   * place; `injectedJavaScript` and `onMessage` only work while the shipped page itself is open.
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
  /** Present the web view as the phone's browser: some sign-in providers refuse web views. */
  asBrowser?: boolean;
  /** Turn it off for pages that only show something; they can then post no messages either. */
  javaScriptEnabled?: boolean;
  /** Turn it off for a page inside a scroll view: an iPhone's web view would take over the finger's moves. */
  scrollEnabled?: boolean;
  /**
   * Lets the page ask an Android phone where the member is. The phone gives the answer without a question if the app may
   * know it, so only the maker's pages may. An iPhone asks the member about each page.
   */
  geolocationEnabled?: boolean;
  /** Runs in a shipped page every time it has loaded. */
  injectedJavaScript?: string;
  /** Renders the cover that hides the page until its first load has ended. */
  renderLoading?: () => ReactElement;
  onLoadStart?: (event: PageEvent) => void;
  /** `progress` runs from 0 to 1. */
  onLoadProgress?: (event: PageEvent<{ progress: number }>) => void;
  /** Called after the page has loaded or failed to. */
  onLoadEnd?: (event: PageEvent) => void;
  onError?: (event: PageEvent<{ description: string }>) => void;
  onHttpError?: (event: PageEvent<{ statusCode: number }>) => void;
  /**
   * Called with what the page passes to `window.ReactNativeWebView.postMessage(text)`. `url` begins with the origin of
   * the page that has sent it. Accept a message that opens accounts or screens only from the expected one (`isFrom`).
   * Pages given as HTML have "about:blank".
   */
  onMessage?: (event: PageEvent<{ data: string }>) => void;
  /** Open links in the system's browser, and keep the page. In a browser, pages given as HTML always do so. */
  linksOutside?: boolean;
}

/** Whether the address of a message or page has the same origin as `expected`. */
export function isFrom(expected: string, url: string): boolean {
  const origin = originOf(expected);
  return origin !== undefined && origin === originOf(url);
}

function originOf(address: string): string | undefined {
  return /^(https?:\/\/[^/?#\\@]+)(?:[/?#]|$)/i.exec(address)?.[1]?.toLowerCase();
}
