import type { Store } from "redux";

import {
  createSealer,
  isRecord,
  type Persistor,
  persistRecords,
  withDefaults,
} from "#/common/store/savedRecord";
import type { KeyValue } from "#/platform/keyValue/contract";
import type { Secrets } from "#/platform/secrets/contract";

import type { AppAction } from "./fieldSlice";
import type { AppRootState, LoginState } from "./records";
import { initialState, RESTORE } from "./rootReducer";
import { loggedOut } from "./slices/login";

export const recordKey = "root";

type Saved = Pick<AppRootState, "login" | "global" | "common">;
/** Everything that gives access to the member's account. */
type Credentials = Pick<LoginState, "token" | "refreshToken" | "quillonIdCookie">;

/** Every page depends on the member's country. Null is valid: nobody has logged in. */
const mayBeMember = (stored: unknown): boolean =>
  stored === undefined ||
  stored === null ||
  (isRecord(stored) && typeof stored.country === "string" && stored.country !== "");

/** Persists login, settings and caches. The credentials are encrypted. */
export function persist(
  store: Store<AppRootState, AppAction>,
  storage: KeyValue,
  secrets: Secrets,
): Persistor {
  const sealer = createSealer(secrets);
  return persistRecords<AppRootState, Saved>(
    store,
    {
      keys: async () => [recordKey],
      pick: ({ login, global, common }) => ({ [recordKey]: { login, global, common } }),
      async pack({ login, global, common }) {
        const { token, refreshToken, quillonIdCookie, ...open } = login;
        const credentials: Credentials = { token, refreshToken, quillonIdCookie };
        return { login: open, global, common, sealed: await sealer.seal(credentials) };
      },
      async unpack({ login, global, common, sealed }) {
        if (!login || !common) throw new SyntaxError("The record lacks a slice.");
        // A login without its member record is unusable, so the member has to log in again.
        const isUsable = mayBeMember((login as Partial<LoginState>).consumerInfo);
        const credentials = (isUsable && (await sealer.open(sealed))) || loggedOut;
        return {
          login: withDefaults(initialState.login, { ...login, ...credentials }),
          global: withDefaults(initialState.global, global),
          common: {
            ...withDefaults(initialState.common, common),
            // A pending refresh has ended with its process.
            isRefreshingToken: false,
          },
        };
      },
      restore([slices]) {
        if (slices) store.dispatch({ type: RESTORE, slices });
      },
      // Without a login there are only initial values.
      mayReplace: ({ login }) => login.token !== "",
    },
    storage,
  );
}
