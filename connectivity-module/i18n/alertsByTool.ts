import type { alerts } from "./en/alerts";

/**
 * Places the alerts of a language under the tools that report them. Phones keep the keys that arise here with the
 * alerts that they have stored, so none may ever be renamed.
 */
export function alertsByTool(texts: typeof alerts) {
  const { socWarning, tempWarning, motorTempWarning, powerPCBATempWarning } = texts;
  const { socError, tempError, motorTempError, powerPCBATempError } = texts;
  const { runtimePreWarning, runtimeWarning, cycleDurationError, electronicsAlertsError } = texts;
  const { kickbackError, restartProtectionError, dropControlDetectionError } = texts;

  const battery = { socWarning, tempWarning, socError, tempError };
  const electronics = { powerPCBATempWarning, powerPCBATempError };
  const motor = { motorTempWarning, motorTempError };
  const maintenance = { runtimePreWarning, runtimeWarning };
  const readByNfc = { runtimeWarning, tempError, powerPCBATempError };
  return {
    quorlen: {
      ...battery,
      ...electronics,
      spindleCleaningDueWarning: texts.spindleCleaningDueWarning,
      spindleReplacementDueWarning: texts.spindleReplacementDueWarning,
      spindleStateDueWarning: texts.spindleStateDueWarning,
      spindleStateError: texts.spindleStateError,
    },
    dalmet: { ...battery, ...electronics, kickbackError },
    halvek4: {
      ...battery,
      ...electronics,
      ...motor,
      kickbackError,
      restartProtectionError,
      dropControlDetectionError,
    },
    selvane: {
      ...electronics,
      ...motor,
      ...maintenance,
      cycleDurationError,
      electronicsAlertsError,
      restartProtectionError,
    },
    talura: {
      ...electronics,
      ...maintenance,
      cycleDurationError,
      elvDurationError: texts.elvDurationError,
      electronicsAlertsError,
      kickbackError,
      restartProtectionError,
    },
    anx187: {
      ...battery,
      ...electronics,
      filterCleanWarning: texts.filterCleanWarning,
      electronicsAlertsError,
      kickbackError,
      restartProtectionError,
      dropControlDetectionError,
    },
    wistel: readByNfc,
    zandorPlus: readByNfc,
  };
}
