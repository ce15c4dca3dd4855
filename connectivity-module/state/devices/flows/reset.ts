import { delay, mergeMap, type Observable } from "rxjs";

import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";

import { combineFlows } from "../../operators/combineFlows";
import { ofType } from "../../operators/ofType";
import type { Flow, ModuleAction } from "../../rootState";
import type { Capabilities } from "../../tool/capabilities";
import { deviceActions } from "../../tool/deviceActions";
import { getReadableCapabilityNames } from "../../tool/selectors";
import { lookupDevice } from "../selectors";
import { carryOut } from "./carryOut";
import { unlessDone } from "./unlessDone";

/** How long a tool needs after a reset before it can be read again. */
const settleMs = 1500;

interface Reset<Request> extends Pick<Parameters<typeof carryOut>[1], "changes"> {
  run: (id: string, accessToken: number) => Observable<unknown>;
  succeed: (request: Request) => ModuleAction[];
  fail: (request: Request) => (error: unknown, operationId: number) => ModuleAction;
}

/** A new reset cancels the previous one of the same kind, even if that was for another tool. */
const runNewest = <Request extends { id: string; operationId: number }>(
  request$: Observable<Request>,
  { run, succeed, fail, changes }: Reset<Request>,
  ...handed: Parameters<Flow>
) =>
  request$.pipe(
    mergeMap((request) =>
      carryOut(
        request,
        {
          ask: (accessToken) =>
            run(request.id, accessToken).pipe(
              delay(settleMs),
              mergeMap(() => succeed(request)),
            ),
          fail: (error) => fail(request)(error, request.operationId),
          changes,
          replaced$: request$,
        },
        ...handed,
      ),
    ),
  );

const resetFactory: Flow = (action$, state$, environment) =>
  runNewest(
    action$.pipe(ofType("device/RESET_FACTORY")),
    {
      run: (...values) => environment.sdkRx.resetToFactoryMode(...values),
      succeed: (request) => [deviceActions.resetFactorySuccess(request)(request.operationId)],
      fail: deviceActions.resetFactoryFailed,
    },
    action$,
    state$,
    environment,
  );

/** A reset takes a reminder's counter back, and counts as one more maintenance. */
const hasReset = (before: Capabilities) => (now: Capabilities) =>
  Object.values(now).some(({ name, value }) => {
    const more = Number(value) - Number(before[name]?.value);
    return name === "TOOL_MAINTENANCE_TOTAL_DONE" ? more > 0 : more < 0;
  });

const resetReminder =
  (
    type:
      | "device/RESET_REMINDER_CURRENT_VALUE"
      | "device/RESET_REST_REMINDER"
      | "device/RESET_ELV_REMINDER",
    name: "resetReminderCurrentValue" | "resetRestReminder" | "resetELVReminder",
    /** Not every tool has all of them. */
    ...changes: readonly CapabilityName[]
  ): Flow =>
  (action$, state$, environment) =>
    runNewest(
      action$.pipe(ofType(type)),
      {
        run(id, accessToken) {
          const { sdkRx } = environment;
          const { capabilities = {} } = lookupDevice(id, state$.value) ?? {};
          const told = getReadableCapabilityNames(capabilities, changes);
          return sdkRx[name](id, accessToken).pipe(
            unlessDone(sdkRx, id, told, hasReset(capabilities)),
          );
        },
        succeed: (request) => [
          deviceActions[`${name}Success`](request)(
            request.resetSuccessfulMessage,
            request.operationId,
          ),
          deviceActions.readBack(request)(changes),
        ],
        fail: deviceActions[`${name}Failed`],
        changes,
      },
      action$,
      state$,
      environment,
    );

export const reset = combineFlows(
  resetFactory,
  resetReminder(
    "device/RESET_REMINDER_CURRENT_VALUE",
    "resetReminderCurrentValue",
    "TOOL_MAINTENANCE_REMINDER_COUNTER",
    "TOOL_MAINTENANCE_TOTAL_DONE",
  ),
  resetReminder(
    "device/RESET_REST_REMINDER",
    "resetRestReminder",
    "TOOL_REST_REMINDER_ON",
    "TOOL_REST_REMINDER_ALERT_THRESHOLD",
  ),
  resetReminder("device/RESET_ELV_REMINDER", "resetELVReminder", "TOOL_ELV_REMINDER_COUNTER"),
);
