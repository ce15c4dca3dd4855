import { filter, map } from "rxjs";

import type { Environment } from "../../environment";
import { fiveQuickTaps } from "../../operators/fiveQuickTaps";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { commonActions } from "../common";

/** Before the host has passed in any options, none count as missing. */
const isIncomplete = (options: Environment["parameters"]): boolean =>
  Object.keys(options).length > 0 &&
  [options.I18n, options.config, options.country].includes(undefined);

/** Tells the developers of a host app that it does not pass in all options. */
export const checkHostOptions: Flow = (action$, _state$, environment) =>
  action$.pipe(
    ofType("ENTER_CONNECTIVITY"),
    filter(() => isIncomplete(environment.parameters)),
    map(() => commonActions.sendModalMessageId("hostAppError")),
  );

/** Shows the options that were passed in, after five quick taps on the title of that modal. */
export const showHostOptions: Flow = (action$, _state$, environment) =>
  action$.pipe(
    ofType("TRIGGER_HIDDEN_HOST_APP_INFORMATION"),
    fiveQuickTaps(() => environment.now().getTime()),
    map(() => {
      const { I18n, config, country } = environment.parameters;
      const lines = [
        `I18n - ${Boolean(I18n)}\n`,
        `config - ${JSON.stringify(config)}\n`,
        `country - ${country}\n`,
      ];
      return commonActions.displayMessageModal(
        { type: "error", title: "Error Message", body: lines.join(""), customizedText: "OK" },
        true,
      );
    }),
  );
