import { host, type HostOptions } from "./host/host";

export { isSupportedWithSKU } from "./catalogue/articles";
export { ConnectivityIcon } from "./ui/connectivityIcon";

let hostIsKnown: () => void;
const knowHost = new Promise<void>((resolve) => {
  hostIsKnown = resolve;
});

/**
 * The module's pages. They and all that they need load when they are asked for, but never before `init`: it tells
 * where the module runs and brings the texts that its own are added to.
 */
export async function connectivityPages() {
  await knowHost;
  const [pages, texts] = await Promise.all([import("./shell/navigator"), import("./host/texts")]);
  await texts.loadTexts();
  return pages;
}

/** Most of what the pages need, in parts of which none keeps a phone busy for long. They only define things. */
export const connectivityParts = [
  { preload: () => import("./sdk") },
  { preload: () => import("./state/moduleStore") },
  { preload: () => import("./screens/overview/landing/landingPage") },
];

/** The app's side of the module: who is logged in, where, and how to leave the module. */
export const ConnectivityModule = {
  init(options: HostOptions): void {
    host.options = options;
    host.loginPage = options.loginPage || "webviewPage";
    // The host reads the stored country first. One that was chosen meanwhile is newer.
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
  /** With the module's texts once it has loaded; it brings those of the current language by itself. */
  loadLanguage: (code: string): Promise<void> | undefined => host.loadLanguage(code),
  setCountry(code: string): string {
    host.country = code;
    return code;
  },
};
