import { useEffect } from "react";

import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { run } from "#/foundation/registration/run";

/**
 * For a page of a registration. When the member returns to it, it goes on with its own one, although they may have begun
 * another one from a message meanwhile. Stands before `useLeadOn`: the next page needs the record.
 */
export function useOwnRun(): void {
  const navigation = useAppNavigation();
  useEffect(() => {
    let goOn = () => {};
    const listeners = [
      navigation.addListener("blur", () => {
        goOn = run.left();
      }),
      navigation.addListener("focus", () => goOn()),
    ];
    return () => listeners.forEach((remove) => remove());
  }, [navigation]);
}
