import type { PageTitle } from "./contract";

const appName = document.title;

export const pageTitle: PageTitle = {
  show(title) {
    const shown = `${title} – ${appName}`;
    document.title = shown;
    return () => {
      // The next page may have set its title before this one was removed.
      if (document.title === shown) document.title = appName;
    };
  },
  takeFocus(title) {
    const focused = document.activeElement;
    const isFree = focused === document.body || focused?.closest("[inert]");
    // Don't take the focus from somebody who is working in the page around the app.
    if (isFree && document.hasFocus())
      (title as unknown as HTMLElement).focus({ preventScroll: true });
  },
};
