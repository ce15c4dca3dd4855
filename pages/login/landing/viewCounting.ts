import { pageNameObject } from "#/foundation/analytics/pageNames";
import { onTrackView } from "#/foundation/analytics/tealium";
import { appState } from "#/platform/appState";
import { tracking } from "#/platform/tracking";

/** Counts a view of the login page whenever its visitor leaves the app or returns. Gives a function that ends that. */
export function countViews(): () => void {
  const count = () => onTrackView(pageNameObject.loginPage);
  // Ask for the permission at the first start, too, but count nothing: the navigation counts that view.
  let endQuestion = tracking.ask(() => {});
  const endWatch = appState.watch((state) => {
    endQuestion();
    if (state !== "active") {
      count();
      return;
    }
    endQuestion = tracking.ask((isAllowed) => {
      if (isAllowed) count();
    });
  });
  return () => {
    endQuestion();
    endWatch();
  };
}
