import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";

import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { AppRootState } from "#/foundation/store/records";

import { toolsOfRun } from "./registeredTools";

const { dispatch } = mainStore;

/**
 * Leads to the camera for one more tool. Its registration writes over what is known of the last one, so all of that is
 * put back when the member returns, however far they got. Tools that were registered meanwhile stay listed.
 */
export function useFurtherTools(): (isSameRegister: boolean) => void {
  const navigation = useAppNavigation();
  const left = useRef<AppRootState>(undefined);

  useFocusEffect(
    useCallback(() => {
      if (!left.current) return;
      const { productRegister, fullService } = left.current;
      left.current = undefined;
      const registerProductList = toolsOfRun(mainStore.getState().productRegister);
      dispatch(appActions.setRegisterInfoBack({ ...productRegister, registerProductList }));
      dispatch(appActions.setBundledFS(fullService.bundledFS));
    }, []),
  );

  return (isSameRegister) => {
    if (!navigation.isFocused()) return;
    const { same_purchase, different_purchase } = eventNameObject;
    onTrackEvent(isSameRegister ? same_purchase : different_purchase, { category: "toolRegister" });
    left.current = mainStore.getState();
    dispatch(appActions.setIsMutiRegister(true));
    dispatch(appActions.setIsSameRegister(isSameRegister));
    dispatch(appActions.setFlowId(""));
    if (!isSameRegister) dispatch(appActions.setInvoice(""));
    navigation.push("scan");
  };
}
