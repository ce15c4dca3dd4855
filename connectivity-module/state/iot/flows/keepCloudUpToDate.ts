import { filter, interval, merge, switchMap, throttleTime } from "rxjs";

import { AppType } from "#/connectivity-module/host/host";

import { isTapping } from "../../nfc/selectors";
import { ofType } from "../../operators/ofType";
import { oneAtATime } from "../../operators/timing";
import type { Flow } from "../../rootState";
import { needCheckTermsAndConditions } from "../../termsAndConditions";
import { cloudReached } from "./cloudReached";
import { uploadTools } from "./uploadTools";

const pauseMs = 1_800_000;
const leastPauseMs = 10_000;

/** Uploads the tools by itself, whenever there may be news or the cloud can be reached again. */
export const keepCloudUpToDate: Flow = (action$, state$, environment) => {
  const { config, scheduler } = environment;
  const news$ = action$.pipe(
    ofType(
      "UPDATE_APP_STATE",
      "device/SET_LATEST_SERVICE_RECORD_SUCCESSFUL",
      "tool/RESET_SERVICE_REMINDER_SUCCESSFUL",
      "tool/RESET_SIMULATE_SERVICE_REMINDER_SUCCESSFUL",
      "nfc/TOOL_READ_SUCCESSFUL",
    ),
  );
  const mayUpload = () => {
    const { iotBaseUrl, appType } = config();
    return (
      iotBaseUrl !== undefined &&
      appType === AppType.DEFAULT &&
      !isTapping(state$.value) &&
      !needCheckTermsAndConditions(state$.value)
    );
  };

  return action$.pipe(
    ofType("INIT_CONNECTIVITY"),
    switchMap(() => merge(interval(pauseMs, scheduler), news$, cloudReached(action$))),
    filter(mayUpload),
    throttleTime(leastPauseMs, scheduler),
    oneAtATime((reason) => {
      // After a new service a failed upload is retried at once, not with the next regular one.
      const isService =
        typeof reason === "object" && reason.type === "device/SET_LATEST_SERVICE_RECORD_SUCCESSFUL";
      return uploadTools(state$.value, environment, isService ? 3 : 0);
    }),
  );
};
