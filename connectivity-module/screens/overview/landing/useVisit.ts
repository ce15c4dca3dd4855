import type { BottomTabNavigationOptions } from "@react-navigation/bottom-tabs";
import { useNavigationState } from "@react-navigation/native";
import { useEffect, useLayoutEffect } from "react";

import { useFocusOf, useIsScreenFocused } from "#/common/overlays/layers";
import { commonActions } from "#/connectivity-module/state/common/common";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { nfcActions } from "#/connectivity-module/state/nfc/nfc";
import { pageActions } from "#/connectivity-module/state/pages";
import { useHostPage } from "#/connectivity-module/ui/useModuleNavigation";

import type { LandingTab } from "./gates";

const settleMs = 500;

/** The landing page lies below all other pages of the module, so it knows when the member comes and goes. */
export function useVisit(allowLogin: boolean): void {
  const dispatch = useModuleDispatch();
  const host = useHostPage();

  // The host keeps the module mounted while it shows another page. The module has to stop its work then.
  const isOpen = useFocusOf(host);
  useEffect(() => {
    if (!isOpen) return undefined;
    const entry = setTimeout(() => dispatch(commonActions.enterConnectivity(allowLogin)), settleMs);
    return () => {
      clearTimeout(entry);
      dispatch(commonActions.leaveConnectivity());
    };
  }, [isOpen, allowLogin, dispatch]);

  useEffect(() => {
    dispatch(pageActions.landingPageMount());
    return () => void dispatch(pageActions.landingPageUnmount());
  }, [dispatch]);

  // The page stays mounted under others, so coming back to it has to be noticed by its focus.
  const isInFront = useIsScreenFocused();
  useEffect(() => {
    if (!isInFront) return;
    dispatch(commonActions.setRoute("landingPage", false));
    dispatch(commonActions.clickDeviceMenu(null));
  }, [isInFront, dispatch]);

  const isAlone = useNavigationState(({ index }) => index === 0);
  useLayoutEffect(() => {
    const tabBarStyle = isAlone ? undefined : { display: "none" as const };
    host?.setOptions({ tabBarStyle } satisfies BottomTabNavigationOptions);
  }, [isAlone, host]);
}

/** Tells the flows which tab is open. For the NFC tab, also checks whether the phone's NFC is on. */
export function useTab(tab: LandingTab): void {
  const dispatch = useModuleDispatch();
  useEffect(() => {
    if (tab === "ble") {
      dispatch(pageActions.landingPageBLEMount());
    } else {
      dispatch(pageActions.landingPageNFCMount());
      dispatch(nfcActions.nfcStatusCheck());
    }
  }, [tab, dispatch]);
}
