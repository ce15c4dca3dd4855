import { useEffect } from "react";

import { navigationRef } from "#/foundation/navigation/rootNavigation";
import { back } from "#/platform/back";

/** Back leads one screen down. Screens and dialogs add their own listeners later, so they are asked first. */
export function useBackKey(): void {
  useEffect(
    () =>
      back.add(() => {
        if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
        navigationRef.goBack();
        return true;
      }),
    [],
  );
}
