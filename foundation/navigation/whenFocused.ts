import type { AppNavigation } from "./useAppNavigation";

/**
 * A press that opens another page. It counts while its own page is in front: of two quick ones the second finds that
 * page covered, and none is lost that comes right after a return.
 */
export const whenFocused =
  (navigation: Pick<AppNavigation, "isFocused">, open: () => void) => () => {
    if (navigation.isFocused()) open();
  };
