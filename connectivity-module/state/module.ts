import { action } from "./action";
import type { ConnectivityState } from "./rootState";

/** The slices that are saved across restarts of the app. */
export type SavedSlices = Pick<
  ConnectivityState,
  "devices" | "iot" | "termsAndConditions" | "tracking" | "shared"
>;

/** The module's start, and news from the host. */
export const moduleActions = {
  /** The store is connected to the host. */
  hostInitialized: () => action("_INIT_CONNECTIVITY"),
  /** The saved slices are restored. All others keep their state. */
  rehydrated: (slices?: Partial<SavedSlices>) =>
    action("persist/REHYDRATE", { key: "connectivity" as const, slices }),
  /**
   * The store is connected to the host, and the saved slices are restored. Comes again when a failure has interrupted the
   * flows: reducers end with it what these had begun.
   */
  moduleInitialized: () => action("INIT_CONNECTIVITY"),

  login: (userInfo: { token: string }) => action("external/LOGIN", { userInfo }),
  logout: () => action("external/LOGOUT"),
  setRegion: (region: string) => action("external/SET_REGION", { region }),
};
