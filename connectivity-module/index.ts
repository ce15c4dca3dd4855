import { host, type HostOptions } from "./host/host";

export { isSupportedWithSKU } from "./catalogue/articles";
export { ConnectivityIcon } from "./ui/connectivityIcon";

let hostIsKnown: () => void;
const knowHost = new Promise<void>((resolve) => {
  hostIsKnown = resolve;
});

/**
 * Loads the module's pages and the texts in the member's language. Waits for `init`, which brings the host's settings
 * and the texts to which the module adds its own.
 */
export async function connectivityPages() {
  await knowHost;
  const [pages, texts] = await Promise.all([import("./shell/navigator"), import("./host/texts")]);
  await texts.loadTexts();
  return pages;
}

/** Waits as `connectivityPages` does: the module's texts are in the parts, too, and join those of the host as they load. */
const part = (load: () => Promise<unknown>) => ({ preload: () => knowHost.then(load) });

/** Most of the code that the pages need, in parts, so that preloading never blocks the phone for long. */
export const connectivityParts = [
  part(() => import("./sdk")),
  part(() => import("./state/moduleStore")),
  part(() => import("./screens/overview/landing/landingPage")),
];

/** The app's side of the module: who is logged in, where, and how to leave the module. */
export const ConnectivityModule = {
  init(options: HostOptions): void {
    host.options = options;
    host.loginPage = options.loginPage || "webviewPage";
    // `options.country` comes from the host's storage. A country that was set in the meantime is newer, so it wins.
    host.country ||= options.country ?? "";
    hostIsKnown();
  },
  setTopLevelNavigator(navigator: NonNullable<typeof host.navigator>): void {
    host.navigator = navigator;
  },
  /** Called with every new access token, also after a renewal. */
  login({ token }: { token: string }): void {
    host.token = token;
    host.tokenChanged();
  },
  logout(): void {
    host.token = "";
    host.tokenChanged();
  },
  /**
   * Loads the module's texts in a language. Does nothing before the module's pages are loaded: they load the texts in
   * the current language themselves.
   */
  loadLanguage: (code: string): Promise<void> | undefined => host.loadLanguage(code),
  setCountry(code: string): string {
    host.country = code;
    return code;
  },
};
