import { useEffect, useEffectEvent, useState } from "react";

import { useIsScreenFocused } from "#/common/overlays/layers";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { appActions } from "#/foundation/store/actions";
import { useAppDispatch } from "#/foundation/store/hooks";

/**
 * Leads on when everything is saved, given the points earned. Who has opened another page meanwhile is led on when
 * they come back.
 */
export function useThanks() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const isInFront = useIsScreenFocused();
  const [earned, setEarned] = useState<number>();
  const leadOn = useEffectEvent((point: number) => {
    navigation.navigate("successful", { point });
    dispatch(appActions.setRegisterInfoClear());
  });
  useEffect(() => {
    if (isInFront && earned !== undefined) leadOn(earned);
  }, [isInFront, earned]);
  return setEarned;
}
