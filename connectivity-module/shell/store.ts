import { host } from "../host/host";
import { moduleActions } from "../state/module";
import { createModuleStore } from "../state/moduleStore";
import { environment } from "./environment";

/** The module's own store, apart from the app's. It comes with the module's pages, so the host is known by then. */
export const connectivityStore = createModuleStore(environment);

host.tokenChanged = () => {
  const { token } = host;
  connectivityStore.dispatch(token ? moduleActions.login({ token }) : moduleActions.logout());
};
host.tokenChanged();
connectivityStore.dispatch(moduleActions.hostInitialized());
