import type { PageTitle } from "./contract";

const appName = document.title;

export const pageTitle: PageTitle = {
  show(title) {
    const shown = `${title} – ${appName}`;
    document.title = shown;
    return () => {
      // The next page may have come before this one went.
      if (document.title === shown) document.title = appName;
    };
  },
  takeFocus(title) {
    const focused = document.activeElement;
    const isFree = focused === document.body || focused?.closest("[inert]");
    // Somebody who is at work in the page around the app stays there.
    if (isFree && document.hasFocus())
      (title as unknown as HTMLElement).focus({ preventScroll: true });
  },
};
