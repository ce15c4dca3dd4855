import type { ToolAlertDefinition } from "../../catalogue/toolAlerts";
import {
  type AlertKey,
  type AlertMap,
  alertKeys,
  type DurationType,
  type ToolAlert,
} from "../../vocabulary/alerts";

/** An overall alert, and the alerts that only count when it is reported too. */
interface Gate {
  overall: AlertKey;
  admits: Readonly<Partial<Record<AlertKey, DurationType>>>;
}

const runtime = {
  WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_PRE: "ONE_DAY",
  WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME: "ONE_DAY",
} as const;

/** Errors come before warnings, and those before notifications: only the first tier that has something shows. */
const tiers: readonly (readonly Gate[])[] = [
  [
    {
      overall: "ERROR_BATTERY_EVENT_OVERALL",
      admits: { ERROR_BATTERY_EVENT_SOC: "FIVE_MINUTES", ERROR_BATTERY_OVERHEATING: "NO_LIMIT" },
    },
    {
      overall: "ERROR_POWERTRAIN_EVENT_OVERALL",
      admits: {
        ERROR_POWERTRAIN_EVENT_CYCLE_DURATION: "TEN_MINUTES",
        ERROR_POWERTRAIN_EVENT_ELV_DURATION: "ONE_HOUR",
        ERROR_POWERTRAIN_EVENT_OVERALL: "NO_LIMIT",
        ERROR_POWERTRAIN_EVENT_ECO_MODE: "NO_LIMIT",
        ERROR_POWERTRAIN_EVENT_UNDERVOLTAGE: "NO_LIMIT",
        ERROR_MOTOR_TEMPERATURE: "NO_LIMIT",
        ERROR_PCB_TEMPERATURE: "NO_LIMIT",
        ERROR_POWERTRAIN_EVENT_SPINDLE_STATE: "NO_LIMIT",
      },
    },
  ],
  [
    { overall: "NOTIFICATION_POWERTRAIN_EVENT_OVERALL_OK", admits: runtime },
    {
      overall: "WARNING_BATTERY_EVENT_OVERALL",
      admits: {
        WARNING_BATTERY_EVENT_SOC: "FIVE_MINUTES",
        WARNING_BATTERY_OVERHEATING: "NO_LIMIT",
      },
    },
    {
      overall: "WARNING_POWERTRAIN_EVENT_OVERALL",
      admits: {
        ...runtime,
        WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_MOCK: "ONE_DAY",
        WARNING_POWERTRAIN_EVENT_SPINDLE_CLEANING_DUE: "ONE_HOUR",
        WARNING_POWERTRAIN_EVENT_SPINDLE_REPLACEMENT_DUE: "ONE_HOUR",
        WARNING_MOTOR_OVERHEATING: "NO_LIMIT",
        WARNING_PCB_OVERHEATING: "NO_LIMIT",
        WARNING_POWERTRAIN_EVENT_SPINDLE_STATE: "NO_LIMIT",
      },
    },
  ],
  [
    {
      overall: "ERROR_MCU_EVENT_OVERALL",
      admits: {
        NOTIFICATION_KICKBACK_CONTROL: "THIRTY_SECONDS",
        NOTIFICATION_RESTART_PROTECTION: "THIRTY_SECONDS",
        NOTIFICATION_DROP_DETECTION: "THIRTY_SECONDS",
      },
    },
  ],
];

type Admitted = Pick<ToolAlert, "key" | "durationType">;

/** The reported keys that are to show, and how soon each may come again. */
export function filterAlertByAlertType(keys: ReadonlySet<AlertKey>): Admitted[] {
  for (const gates of tiers) {
    const admitted = gates.flatMap(({ overall, admits }) =>
      keys.has(overall)
        ? [...keys].flatMap((key): Admitted[] => {
            const durationType = admits[key];
            return durationType ? [{ key, durationType }] : [];
          })
        : [],
    );
    // The overall error only shows if no other alert says what is wrong.
    const detailed = admitted.filter(({ key }) => key !== alertKeys.ERROR_POWERTRAIN_EVENT_OVERALL);
    if (admitted.length > 0) return detailed.length > 0 ? detailed : admitted;
  }
  return [];
}

/** Turns a tool's report into alerts. `definitions`: the alerts of its model. */
export function mapAlertsFromEvent(
  definitions: readonly ToolAlertDefinition[],
  event: AlertMap,
): ToolAlert[] {
  const known = new Map(definitions.map((definition) => [definition.key, definition]));
  const own = (Object.keys(event) as AlertKey[]).filter((key) => known.has(key));
  const date = Date.now();
  return filterAlertByAlertType(new Set(own)).flatMap(({ key, durationType }) => {
    const { category, title, content } = known.get(key) ?? {};
    if (!content) return [];
    return {
      key,
      durationType,
      id: `${key}${date}`,
      type: category,
      title,
      content,
      read: false,
      deleted: false,
      inactive: false,
      date,
    };
  });
}
