import { useSyncExternalStore } from "react";

import type { Persistor } from "./savedRecord";

/** Whether the stored state is restored. Pages wait for it, so as not to show initial values for a moment. */
export const useRestored = ({ subscribe, isRestored }: Persistor): boolean =>
  useSyncExternalStore(subscribe, isRestored);
