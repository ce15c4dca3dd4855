import type { TranslationOf } from "#/common/text/tables";

import type { alerts } from "./en/alerts";

const battery = ["socWarning", "tempWarning", "socError", "tempError"] as const;
const electronics = ["powerPCBATempWarning", "powerPCBATempError"] as const;
const motor = ["motorTempWarning", "motorTempError"] as const;
const maintenance = ["runtimePreWarning", "runtimeWarning"] as const;
const readByNfc = ["runtimeWarning", "tempError", "powerPCBATempError"] as const;

/**
 * The alerts that each tool reports. Phones store the text keys made from these names together with their alerts, so
 * the names must never change.
 */
const reported = {
  quorlen: [
    ...battery,
    ...electronics,
    "spindleCleaningDueWarning",
    "spindleReplacementDueWarning",
    "spindleStateDueWarning",
    "spindleStateError",
  ],
  dalmet: [...battery, ...electronics, "kickbackError"],
  halvek4: [
    ...battery,
    ...electronics,
    ...motor,
    "kickbackError",
    "restartProtectionError",
    "dropControlDetectionError",
  ],
  selvane: [
    ...electronics,
    ...motor,
    ...maintenance,
    "cycleDurationError",
    "electronicsAlertsError",
    "restartProtectionError",
  ],
  talura: [
    ...electronics,
    ...maintenance,
    "cycleDurationError",
    "elvDurationError",
    "electronicsAlertsError",
    "kickbackError",
    "restartProtectionError",
  ],
  anx187: [
    ...battery,
    ...electronics,
    "filterCleanWarning",
    "electronicsAlertsError",
    "kickbackError",
    "restartProtectionError",
    "dropControlDetectionError",
  ],
  wistel: readByNfc,
  zandorPlus: readByNfc,
  ombrel: readByNfc,
  lurit: readByNfc,
  noctarin: readByNfc,
} as const;

type AlertsByTool<Alerts> = {
  readonly [Tool in keyof typeof reported]: Pick<
    Alerts,
    (typeof reported)[Tool][number] & keyof Alerts
  >;
};

/** Places the alerts of a language, which may lack some, under the tools that report them. */
export function alertsByTool<Alerts extends TranslationOf<typeof alerts>>(texts: Alerts) {
  const tools = Object.entries(reported).map(([tool, names]) => [
    tool,
    Object.fromEntries(names.flatMap((name) => (texts[name] ? [[name, texts[name]]] : []))),
  ]);
  return Object.fromEntries(tools) as AlertsByTool<Alerts>;
}
