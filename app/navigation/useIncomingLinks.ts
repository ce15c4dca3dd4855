import { useEffect } from "react";

import { navigationRef, rootNavigation } from "#/foundation/navigation/rootNavigation";
import { mainStore } from "#/foundation/store/mainStore";
import { links } from "#/platform/links";

import { routeOfLink } from "./links";

/** Opens the screen that a link names, above the home page and only for a member who is logged in. */
export function useIncomingLinks(): void {
  useEffect(() => {
    let waiting: ReturnType<typeof routeOfLink>;
    const open = () => {
      const start = navigationRef.isReady()
        ? navigationRef.getRootState()?.routes[0]?.name
        : undefined;
      // The start of the app shows first whether there is a member.
      if (!waiting || !start) return;
      const route = waiting;
      waiting = undefined;
      if (start === "HomePage" && mainStore.getState().login.token) rootNavigation.navigate(route);
    };
    const endLinks = links.watchIncoming((address) => {
      waiting = routeOfLink(address);
      open();
    });
    const endMoves = navigationRef.addListener("state", open);
    return () => {
      endLinks();
      endMoves();
    };
  }, []);
}
