import {
  concat,
  EMPTY,
  filter,
  map,
  merge,
  mergeMap,
  NEVER,
  of,
  take,
  takeUntil,
  timer,
} from "rxjs";

import type { ModuleTextKey } from "#/connectivity-module/host/texts";

import { ofType } from "../../operators/ofType";
import type { ModuleAction, ToolFlow } from "../../rootState";
import { appearanceActions } from "../appearance";

/** An operation that the member has to wait for. Its message covers the tool's pages and has no button to close it. */
interface Wait {
  message: ModuleTextKey;
  begins: readonly ModuleAction["type"][];
  ends: readonly ModuleAction["type"][];
  /** The message only shows once the tool has given this phone access. */
  needsAccess?: true;
  /** After this time the message closes, and the operation goes on in the background. */
  longestMs?: number;
}

const waits: readonly Wait[] = [
  {
    message: "modal.loading.reading",
    begins: ["device/DEVICE_CAPABILITIES_READING", "device/DEVICE_SERVICE_DONE_COUNTER_READING"],
    ends: [
      "device/DEVICE_CAPABILITIES_READ_SUCCESSFUL",
      "device/DEVICE_CAPABILITIES_READ_FAILED",
      "device/DEVICE_SERVICE_DONE_COUNTER_READ_SUCCESSFUL",
      "device/DEVICE_SERVICE_DONE_COUNTER_READ_FAILED",
    ],
    // A full read can take 63 messages, one after the other.
    longestMs: 15_000,
  },
  {
    message: "modal.loading.writing",
    begins: ["device/DEVICE_CAPABILITIES_WRITING"],
    ends: [
      "device/DEVICE_CAPABILITIES_WRITE_SUCCESSFUL",
      "device/DEVICE_CAPABILITIES_WRITE_FAILED",
    ],
    needsAccess: true,
  },
  {
    message: "modal.loading.resetting",
    begins: [
      "device/RESET_FACTORY",
      "device/RESET_REMINDER_CURRENT_VALUE",
      "device/RESET_REST_REMINDER",
      "device/RESET_ELV_REMINDER",
    ],
    ends: [
      "device/RESET_FACTORY_SUCCESSFUL",
      "device/RESET_FACTORY_FAILED",
      "device/RESET_REMINDER_CURRENT_VALUE_SUCCESSFUL",
      "device/RESET_REMINDER_CURRENT_VALUE_FAILED",
      "device/RESET_REST_REMINDER_SUCCESSFUL",
      "device/RESET_REST_REMINDER_FAILED",
      "device/RESET_ELV_REMINDER_SUCCESSFUL",
      "device/RESET_ELV_REMINDER_FAILED",
    ],
    needsAccess: true,
  },
];

const operationOf = (action: ModuleAction) =>
  "operationId" in action ? action.operationId : undefined;

const showWait =
  ({ message, begins, ends, needsAccess, longestMs }: Wait): ToolFlow =>
  (action$) =>
    action$.pipe(
      filter(({ type }) => begins.includes(type)),
      mergeMap((begun) => {
        const operationId = operationOf(begun);
        // A write with a time-out shows its countdown instead.
        if (!operationId || ("timeout" in begun && begun.timeout)) return EMPTY;

        const ended$ = action$.pipe(
          filter((action) => ends.includes(action.type) && operationOf(action) === operationId),
        );
        const letIn$ = action$.pipe(
          ofType("device/AUTHORIZE_APP_SUCCESSFUL"),
          filter((access) => access.operationId === operationId && access.toolPermission === "LOW"),
          take(1),
          takeUntil(ended$),
        );
        const tooLong$ = longestMs ? timer(longestMs) : NEVER;
        return (needsAccess ? letIn$ : of(begun)).pipe(
          mergeMap(() =>
            concat(
              of(appearanceActions.displayDeviceLoading(message)),
              merge(ended$, tooLong$).pipe(take(1), map(appearanceActions.clearDeviceLoading)),
            ),
          ),
        );
      }),
    );

export const showLoading: ToolFlow = (...handed) =>
  merge(...waits.map((wait) => showWait(wait)(...handed)));
