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
/** What gives access to the member's account. */
type Credentials = Pick<LoginState, "token" | "refreshToken" | "quillonIdCookie">;

/** Every page goes by the member's country. Before a login there is nobody. */
const mayBeMember = (stored: unknown): boolean =>
  stored === undefined ||
  stored === null ||
  (isRecord(stored) && typeof stored.country === "string" && stored.country !== "");

/** Keeps login, settings and caches across restarts. On the disk the credentials are encrypted. */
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
        // A login without its member can show nothing; whoever it was logs in anew.
        const isUsable = mayBeMember((login as Partial<LoginState>).consumerInfo);
        const credentials = (isUsable && (await sealer.open(sealed))) || loggedOut;
        return {
          login: withDefaults(initialState.login, { ...login, ...credentials }),
          global: withDefaults(initialState.global, global),
          common: {
            ...withDefaults(initialState.common, common),
            // The refresh that was under way ended with the process.
            isRefreshingToken: false,
          },
        };
      },
      restore([slices]) {
        if (slices) store.dispatch({ type: RESTORE, slices });
      },
      // Without a login there is only what every new member begins with.
      mayReplace: ({ login }) => login.token !== "",
    },
    storage,
  );
}
