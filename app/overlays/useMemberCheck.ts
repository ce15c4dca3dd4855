import { useEffect } from "react";
import { useStore } from "react-redux";

import { useAppSelector } from "../../foundation/store/hooks";
import type { AppRootState } from "../../foundation/store/records";

/** Runs a check of the logged-in member at the start and at every change of the current route. */
export function useMemberCheck(check: (isLoggedIn: () => boolean) => Promise<void>) {
  const store = useStore<AppRootState>();
  const route = useAppSelector((state) => state.router.routers);
  useEffect(() => {
    const isLoggedIn = () => store.getState().login.token !== "";
    if (isLoggedIn()) void check(isLoggedIn);
  }, [store, route, check]);
}
