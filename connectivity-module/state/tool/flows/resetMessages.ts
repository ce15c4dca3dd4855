import { delay, map, tap } from "rxjs";

import { commonActions } from "../../common/common";
import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";

/** Leaves the page of the reset, unless the member has left it before. */
export const tellFactoryReset: ToolFlow = (action$, tool$, { navigation, I18n: { tc } }) =>
  action$.pipe(
    ofType("device/RESET_FACTORY_SUCCESSFUL"),
    tap(() => {
      const page = navigation.getCurrent();
      const isOpen =
        page?.name === "factoryResetDetail" &&
        page.params &&
        "id" in page.params &&
        page.params.id === tool$.value.id;
      if (!page || isOpen) navigation.goBack();
    }),
    // Wait until the page has closed, or the banner would disappear with it.
    delay(0),
    map(() =>
      commonActions.displayMessageBanner({
        message: tc("toolDetail.factoryReset.resetMessage"),
        type: "error",
        timeout: 3000,
      }),
    ),
  );

export const tellReminderReset: ToolFlow = (action$) =>
  action$.pipe(
    ofType(
      "device/RESET_REMINDER_CURRENT_VALUE_SUCCESSFUL",
      "device/RESET_REST_REMINDER_SUCCESSFUL",
      "device/RESET_ELV_REMINDER_SUCCESSFUL",
    ),
    delay(0),
    map(({ resetSuccessfulMessage }) => commonActions.displayMessageBanner(resetSuccessfulMessage)),
  );
