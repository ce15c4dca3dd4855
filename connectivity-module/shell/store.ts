import { appState } from "#/platform/appState";
import { keyValue } from "#/platform/keyValue";
import { secrets } from "#/platform/secrets";

import { host } from "../host/host";
import { moduleActions } from "../state/module";
import { createModuleStore } from "../state/moduleStore";
import { persistModule, persistRegion } from "../state/saved/moduleRecord";
import { environment } from "./environment";

/**
 * The module's own store, separate from the app's. It loads with the module's pages, so `host` is already filled in.
 */
export const connectivityStore = createModuleStore(environment);

export const persistor = persistModule(connectivityStore, keyValue, secrets);
persistRegion(connectivityStore, keyValue);
appState.watch((state) => {
  if (state === "background") persistor.flush();
});

host.tokenChanged = () => {
  const { token } = host;
  connectivityStore.dispatch(token ? moduleActions.login({ token }) : moduleActions.logout());
};
host.tokenChanged();
connectivityStore.dispatch(moduleActions.hostInitialized());
