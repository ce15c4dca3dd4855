import type { AppNavigation } from "./useAppNavigation";

/**
 * For presses that push a page, send or choose something, or open their page later: ignores a press while the own page is
 * covered, since the second one of a double tap would do it twice. After a return every press counts at once. One that
 * only calls `navigate` needs no guard: that opens no page twice.
 */
export const whenFocused =
  (navigation: Pick<AppNavigation, "isFocused">, open: () => void) => () => {
    if (navigation.isFocused()) open();
  };
