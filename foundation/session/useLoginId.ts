import { useSyncExternalStore } from "react";

import { mainStore } from "../store/mainStore";
import { memberSession } from "./memberSession";

/** As a `key`, it makes a component start afresh whenever a login begins or ends. */
export const useLoginId = (): number => useSyncExternalStore(watch, () => memberSession.id);

/** Each beginning and each end changes the store, too. */
const watch = (changed: () => void) => mainStore.subscribe(changed);
