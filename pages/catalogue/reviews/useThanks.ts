import { useEffect, useEffectEvent, useState } from "react";

import { useIsScreenFocused } from "#/common/overlays/layers";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { run } from "#/foundation/registration/run";

/**
 * Leads on when everything is saved, given the points earned. Who has opened another page meanwhile is led on when
 * they come back.
 */
export function useThanks() {
  const navigation = useAppNavigation();
  const isInFront = useIsScreenFocused();
  const [earned, setEarned] = useState<number>();
  const leadOn = useEffectEvent((point: number) => {
    navigation.navigate("successful", { point });
    run.over();
  });
  useEffect(() => {
    if (isInFront && earned !== undefined) leadOn(earned);
  }, [isInFront, earned]);
  return setEarned;
}
