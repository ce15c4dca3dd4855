import { distinctUntilChanged, filter, map } from "rxjs";

import { sameValue } from "#/connectivity-module/vocabulary/sameValue";

import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import type { Capabilities } from "../capabilities";
import { readingActions } from "../readings";
import { whileConnected } from "./whileConnected";

const memoryOf = (capabilities: Capabilities) => [
  capabilities.TOOL_FAILURE_MEMORY_HISTOGRAM?.value,
  capabilities.TOOL_FAILURE_MEMORY_TIMESTAMP_HISTOGRAM?.value,
];

/** Reports changes of the tool's failure memory. The app polls that memory, and most reads bring nothing new. */
export const watchFailures: ToolFlow = (action$) =>
  whileConnected(action$, () =>
    action$.pipe(
      ofType(
        "device/DEVICE_CAPABILITIES_READ_SUCCESSFUL",
        "device/DEVICE_CAPABILITIES_DATALOGS_READ_SUCCESSFUL",
      ),
      map(({ capabilities }) => capabilities),
      filter((capabilities) => memoryOf(capabilities).every((list) => list !== undefined)),
      distinctUntilChanged((one, other) => sameValue(memoryOf(one), memoryOf(other))),
      map((capabilities) => readingActions.failuresChanged(capabilities)),
    ),
  );
