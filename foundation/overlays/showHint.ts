import { dynamicToastInfo } from "../feedback/toast";
import { navigationRef } from "../navigation/rootNavigation";

/**
 * Says what the page in front lacks. The toast goes with the page, unlike one with the outcome of a press, which also
 * counts on the next page.
 */
export function showHint(text: string, seconds = 2): void {
  const page = navigationRef.getCurrentRoute()?.key;
  const unsubscribe = navigationRef.addListener("state", () => {
    if (navigationRef.getCurrentRoute()?.key !== page) hide();
  });
  const hide = dynamicToastInfo(text, seconds, unsubscribe);
}
