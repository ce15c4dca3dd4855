import { useRef } from "react";
import type { WebView as PhoneWebView } from "react-native-webview";

import { links } from "../links";
import { isPage } from "../links/contract";
import { encrypted } from "../network/encrypted";

/** A page leads to others and to those apps that call or write; any other address comes to nothing. */
export async function leadOutside(url: string) {
  const opened = isPage(url) ? links.openPage(url) : links.handOver(url);
  if (!(await opened)) console.warn(`Nothing opens ${url.replace(/:.*/s, ":")}`);
}

interface PageLinksOptions {
  /** What is not encrypted goes to the system's browser at once. */
  isShipped: boolean;
  linksOutside: boolean | undefined;
}

/** Decides what becomes of the addresses that a page asks for. */
export function usePageLinks({ isShipped, linksOutside }: PageLinksOptions) {
  const view = useRef<PhoneWebView>(null);
  /** The page whose encrypted address was asked for in its place, until any page opens. */
  const raised = useRef("");
  return {
    view,
    pageOpened() {
      raised.current = "";
    },
    /** Whether the address loads in the page's place. If not, it is on its way elsewhere. */
    mayLoad(url: string): boolean {
      // "about:" is where pages given as html stand.
      if (/^about:/i.test(url)) return true;
      const secure = encrypted(url);
      if (isPage(url) && !linksOutside) {
        if (secure === url) return true;
        // A server that leads back from there is one for the system's browser.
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
