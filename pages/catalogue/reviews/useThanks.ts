import { useEffect, useEffectEvent, useState } from "react";

import { useIsScreenFocused } from "#/common/overlays/layers";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { run } from "#/foundation/registration/run";

/**
 * Returns a function that opens the thanks once everything is saved, given the points earned. A member who has opened
 * another page meanwhile gets them on return.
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
