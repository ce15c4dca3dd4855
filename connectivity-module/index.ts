import { host, type HostOptions } from "./host/host";

/** The module's pages. Their code loads when it is asked for. */
export const connectivityPages = () => import("./shell/navigator");

/** The app's side of the module: who is logged in, where, and how to leave the module. */
export const ConnectivityModule = {
  init(options: HostOptions): void {
    host.options = options;
    host.loginPage = options.loginPage || "webviewPage";
    host.country = options.country ?? "";
  },
  setTopLevelNavigator(navigator: NonNullable<typeof host.navigator>): void {
    host.navigator = navigator;
  },
  /** Called with every new access token, also after a renewal. */
  login({ token }: { token: string }): void {
    host.token = token;
  },
  logout(): void {
    host.token = "";
  },
  setCountry(code: string): string {
    host.country = code;
    return code;
  },
};
