import { action } from "./action";
import type { ConnectivityState } from "./rootState";

/** What of the module outlives the app's process. */
export type SavedSlices = Pick<
  ConnectivityState,
  "devices" | "iot" | "termsAndConditions" | "tracking" | "shared"
>;

/** The module's start, and what the host tells it. */
export const moduleActions = {
  /** The host is known. */
  hostInitialized: () => action("_INIT_CONNECTIVITY"),
  /** The stored slices are back; the others stay as they are. */
  rehydrated: (slices?: Partial<SavedSlices>) =>
    action("persist/REHYDRATE", { key: "connectivity" as const, slices }),
  /** Both have happened. */
  moduleInitialized: () => action("INIT_CONNECTIVITY"),

  login: (userInfo: { token: string }) => action("external/LOGIN", { userInfo }),
  logout: () => action("external/LOGOUT"),
  setRegion: (region: string) => action("external/SET_REGION", { region }),
};
