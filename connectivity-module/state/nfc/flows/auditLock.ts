import { catchError, defer, EMPTY, ignoreElements, mergeMap, retry, timer } from "rxjs";

import type { TorqueLockAudit } from "../../cloud";
import { untilLogout } from "../../common/flows/whileOpen";
import { lookupDevice } from "../../devices/selectors";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import type { DeviceRecord } from "../../tool/record";

/** The lock and the torque settings of a tool, or `undefined` if one of them is unknown. */
function torqueOf({ capabilities }: DeviceRecord) {
  const ptId = capabilities.PTID?.value?.ptid;
  const lock = capabilities.HMI_LOCK?.value;
  const mode = capabilities.POWERTRAIN_MODE_OF_OPERATION?.value;
  const level = capabilities.IMPACT_CONTROL_SETTINGS?.value;
  // For a Bluetooth tool this mode is a plain number.
  return ptId && lock && typeof mode === "object" && level
    ? {
        ptId,
        uuid: capabilities.UUID?.value,
        isLocked: lock.isHmiLocked === 1,
        mode: mode.modeOfOperation,
        level: level.impactControlModeId,
      }
    : undefined;
}

/** `undefined` if the lock hasn't changed. The caller still has to encrypt `ptId`. */
function auditOf(before: DeviceRecord, after: DeviceRecord, at: Date): TorqueLockAudit | undefined {
  const from = torqueOf(before);
  const to = torqueOf(after);
  if (!from || !to || from.isLocked === to.isLocked) return undefined;
  return {
    ptId: to.ptId,
    uuid: from.uuid,
    fromIsLocked: from.isLocked,
    toIsLocked: to.isLocked,
    fromMode: from.mode,
    toMode: to.mode,
    fromLevel: from.level,
    toLevel: to.level,
    datetime: at.getTime(),
  };
}

/** A write that takes longer is not reported. */
const longestMs = 4000;

/** Reports to the cloud when a tool's controls were locked or freed. */
export const auditLock: Flow = (action$, state$, { api, encrypt, now, scheduler }) =>
  defer(() => {
    /** The tool as it was known when the latest write has found it. */
    let before: { tool: DeviceRecord; at: number } | undefined;
    return action$.pipe(
      ofType("nfc/REQUEST_START", "tool/TORQUE_LEVEL_APPLY_SETTING_SUCCESSFUL"),
      mergeMap(({ type, id }) => {
        const tool = id ? lookupDevice(id, state$.value) : undefined;
        if (type === "nfc/REQUEST_START") {
          before = tool && { tool, at: Date.now() };
          return EMPTY;
        }
        if (!tool || before?.tool.id !== id || Date.now() - before.at > longestMs) return EMPTY;
        const audit = auditOf(before.tool, tool, now());
        if (!audit) return EMPTY;
        before = undefined;
        return defer(() => encrypt(audit.ptId)).pipe(
          mergeMap((ptId) =>
            api
              .torqueLockAudit({ ...audit, ptId })
              .pipe(retry({ count: 2, delay: () => timer(60_000, scheduler) })),
          ),
          // Each attempt goes out under the login of that moment, and would name the next member.
          untilLogout(action$),
          // The report is dropped without a message, as the tool itself is set. Where the country has no cloud, there
          // may be no key to encrypt with.
          catchError(() => EMPTY),
        );
      }),
      ignoreElements(),
    );
  });
