import type { AppNavigation } from "./useAppNavigation";

/**
 * For presses that open another page. Ignores a press while the own page is covered: the second one of a double tap
 * would open the page twice. After a return every press counts at once.
 */
export const whenFocused =
  (navigation: Pick<AppNavigation, "isFocused">, open: () => void) => () => {
    if (navigation.isFocused()) open();
  };
