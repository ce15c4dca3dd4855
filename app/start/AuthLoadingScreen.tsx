import { useEffect } from "react";

import { replaceStack } from "#/foundation/navigation/stackOperations";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";

import { useStart } from "./useStart";

/** Leads to where a start of the app would. */
export function AuthLoadingScreen() {
  const navigation = useAppNavigation();
  const start = useStart();
  useEffect(() => {
    if (start) replaceStack(navigation, () => [start]);
  }, [navigation, start]);
  return null;
}
