import { useRef } from "react";
import type { WebView as PhoneWebView } from "react-native-webview";
import type { WebViewOpenWindowEvent } from "react-native-webview/lib/WebViewTypes";

import { links } from "../links";
import { isPage } from "../links/contract";
import { encrypted } from "../network/encrypted";

/** Opens web pages, phone numbers and mail addresses outside the app; any other address is ignored. */
export async function leadOutside(url: string) {
  const opened = isPage(url) ? links.openPage(url) : links.handOver(url);
  if (!(await opened)) console.warn(`Nothing opens ${url.replace(/:.*/s, ":")}`);
}

/** For what a page opens in a new window. */
export const leadWindowOutside = ({ nativeEvent }: WebViewOpenWindowEvent) =>
  void leadOutside(nativeEvent.targetUrl);

interface PageLinksOptions {
  /** Unencrypted addresses open in the system's browser at once. */
  isShipped: boolean;
  linksOutside: boolean | undefined;
}

/** Decides what happens to the addresses that a page requests. */
export function usePageLinks({ isShipped, linksOutside }: PageLinksOptions) {
  const view = useRef<PhoneWebView>(null);
  /** The unencrypted address for which the encrypted one was requested instead, until any page opens. */
  const raised = useRef("");
  return {
    view,
    pageOpened() {
      raised.current = "";
    },
    /** Whether the address may load in place of the page. If not, it has been handled elsewhere. */
    mayLoad(url: string): boolean {
      // Pages given as HTML have an "about:" address.
      if (/^about:/i.test(url)) return true;
      const secure = encrypted(url);
      if (isPage(url) && !linksOutside) {
        if (secure === url) return true;
        // When the server redirects back to it, the page needs the system's browser.
        if (!isShipped && raised.current !== url) {
          raised.current = url;
          view.current?.injectJavaScript(`location.replace(${JSON.stringify(secure)}); true;`);
          return false;
        }
      }
      void leadOutside(url);
      return false;
    },
  };
}
