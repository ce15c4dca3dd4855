import { useSyncExternalStore } from "react";

import type { Persistor } from "./savedRecord";

/** Whether the stored state is back. Pages wait for it, so as not to show first values for a moment. */
export const useRestored = ({ subscribe, isRestored }: Persistor): boolean =>
  useSyncExternalStore(subscribe, isRestored);
