import {
  catchError,
  defer,
  EMPTY,
  filter,
  type OperatorFunction,
  throwIfEmpty,
  timeout,
} from "rxjs";

import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";
import { OperationPriority } from "#/connectivity-module/vocabulary/tools";

import type { SdkRx } from "../../sdkRx";
import type { Capabilities } from "../../tool/capabilities";

/** Short, since the member has already waited for the failed request. */
const longestMs = 3000;

/**
 * After a failure, reads whether the tool has carried out the request all the same: only its answer may have been lost.
 * If so, the request succeeds. A retry could count a second service, for example.
 */
export const unlessDone = <Answer>(
  sdkRx: SdkRx,
  id: string,
  names: readonly CapabilityName[],
  isDone: (told: Capabilities) => boolean,
): OperatorFunction<Answer, Answer | Capabilities> =>
  catchError((error: unknown) =>
    defer(() => sdkRx.readCapabilities(id, names, { priority: OperationPriority.High })).pipe(
      timeout(longestMs),
      catchError(() => EMPTY),
      filter(isDone),
      throwIfEmpty(() => error),
    ),
  );
