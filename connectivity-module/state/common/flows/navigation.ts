import { filter, map } from "rxjs";

import { ofType } from "../../operators/ofType";
import { fireAndForget } from "../../operators/timing";
import { isToolPageMount } from "../../pages";
import type { Flow, ModuleAction } from "../../rootState";
import { commonActions } from "../common";
import { getLastRoute } from "../selectors";

export const openPage: Flow = (action$, _state$, { navigation }) =>
  action$.pipe(
    ofType("NAVIGATE_TO_PAGE"),
    fireAndForget(({ routeName, params, replaceToPage }) => {
      if (replaceToPage) navigation.replace(routeName, params);
      else navigation.navigate(routeName, params);
    }),
  );

/** The first page of each pair keeps the banner and the menu if the member comes from the second one. */
const keptFrom = new Map([
  ["toolAlertsPage", "toolDetailsPage"],
  ["toolDetailsPage", "landingPage"],
]);

const isPageChange = (action: ModuleAction): boolean =>
  action.type === "addToolsPage/MOUNT" ||
  action.type === "landingPage/MOUNT" ||
  action.type === "tool/InfoPage/TAB_SWITCHED" ||
  isToolPageMount(action);

/** Closes the banner, the open menu and the question about an alert when the member goes to another page. */
export const clearOnPageChange: Flow = (action$, state$, { navigation }) =>
  action$.pipe(
    filter(isPageChange),
    map(({ type }) => {
      // When the landing page reports its mount, the host's navigator does not know of it yet.
      const page = type === "landingPage/MOUNT" ? "landingPage" : navigation.getCurrent()?.name;
      const before = getLastRoute(state$.value);
      const isKept = page !== undefined && before !== undefined && keptFrom.get(page) === before;
      return commonActions.setRoute(page, !isKept);
    }),
  );
