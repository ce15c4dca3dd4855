import { useState } from "react";

import { isPage } from "../links/contract";

type Loaded = { uri: string; html?: undefined } | { html: string; uri?: undefined };

/**
 * For a page whose process the phone has ended to free memory. It stays white, and reloading would open the first page
 * again or, for HTML, none. So a new view goes on where the member was.
 */
export function useEndedProcess(loaded: Loaded) {
  const first = loaded.uri ?? loaded.html;
  const [ended, setEnded] = useState({ times: 0, first, url: "" });
  const goesOn = ended.first === first && isPage(ended.url);
  return {
    /** The `key` of the view. */
    times: ended.times,
    source: goesOn ? { uri: ended.url } : loaded,
    goOnAt: (url: string) => setEnded(({ times }) => ({ times: times + 1, first, url })),
  };
}
