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

/** The member is still waiting, and has waited long. */
const longestMs = 3000;

/**
 * A request fails only if the tool has not done it. Its answer alone may have been lost, and whoever then tries again has
 * a second service counted, say.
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
