import { catchError, defer, distinctUntilChanged, EMPTY, map } from "rxjs";

import { Logger } from "#/connectivity-module/link/logger";
import { sameValue } from "#/connectivity-module/vocabulary/sameValue";

import { intervalRun } from "../../operators/timing";
import type { ToolFlow } from "../../rootState";
import type { Capabilities } from "../capabilities";
import { readingActions } from "../readings";
import { answered } from "./answered";
import { whileConnected } from "./whileConnected";

const pauseMs = 5000;

const valuesOf = (capabilities: Capabilities) =>
  Object.values(capabilities).map(({ name, value }) => [name, value]);

/** Polls the usage data of a connected tool. */
export const pollDataLogs: ToolFlow = (action$, tool$, { sdkRx }) =>
  whileConnected(action$, () => {
    const { id, dataLogNames = [] } = tool$.value;
    if (dataLogNames.length === 0) return EMPTY;
    const read = () =>
      defer(() => sdkRx.readDataLogs(id, dataLogNames)).pipe(
        catchError((error: unknown) => {
          Logger.debug("readDataLogsError: ", error);
          return answered(sdkRx, id, dataLogNames);
        }),
      );
    return intervalRun(read, pauseMs).pipe(
      distinctUntilChanged((one, other) => sameValue(valuesOf(one), valuesOf(other))),
      map(readingActions.deviceDataLogsForCapabilitiesReadSuccessful),
    );
  });
