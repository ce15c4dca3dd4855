import { getToolAlertsByElo } from "../../catalogue/toolMasterData";
import { localDate } from "../../host/dates";
import type { AlertKey, AlertMap, ToolAlert } from "../../vocabulary/alerts";
import { action } from "../action";
import { alertsFilter } from "../alertTimes";
import { reducerOf } from "../reducers";
import type { DeviceRecord } from "./record";
import { mapAlertsFromEvent } from "./reportedAlerts";

/** A tool's alerts, and the notices that the member has dismissed for a while. */
export const alertActions = {
  deviceToolEventsUpdated: (toolEvent: AlertMap, isNfc?: boolean) =>
    action("device/DEVICE_TOOLEVENTS_UPDATED", { toolEvent, isNfc }),
  deleteAlerts: (selectedIds: readonly string[]) =>
    action("device/DEVICE_TOOLALERTS_DELETE", { selectedIds }),
  setAlertToRead: (alertId: string) => action("device/DEVICE_TOOLALERT_READ", { alertId }),

  setcoinLowShowNextMonth: (coinLowShowNextMonth: boolean) =>
    action("device/COIN_LOW_SHOW_NEXT_MONTH", { coinLowShowNextMonth }),
  setRestReminderDueShowNextTime: () => action("device/REST_REMINDER_SHOW_NEXT_TIME"),
  resetRestReminderDueShow: () => action("device/REST_REMINDER_SHOW_RESET"),
  setJawsCheckDueShowNextDay: () => action("device/JAWS_CHECK_DUE_NEXT_DAY"),
  setServiceAlmostDueShowNextDay: () => action("device/SERVICE_ALMOST_DUE_NEXT_DAY"),
  setServiceRequiredShowNextDay: () => action("device/SERVICE_REQUIRED_NEXT_DAY"),
};

type Alerts = readonly ToolAlert[];

/** Marks the alerts of earlier connections. Alerts without a time limit may show again after that. */
export const endAlerts = (alerts: Alerts = []): Alerts =>
  alerts.map((alert) => ({ ...alert, inactive: true }));

/** The newest first. */
export const sortByDate = (alerts: Alerts): ToolAlert[] =>
  [...alerts].sort((one, other) => other.date - one.date);

/** Keeps the newest 200 alerts, and the latest of each kind: its date decides when that alert may show again. */
function keepAlerts(alerts: Alerts): Alerts {
  const met = new Set<AlertKey>();
  return sortByDate(alerts).filter(({ key }, at) => {
    const isLatest = !met.has(key);
    met.add(key);
    return isLatest || at < 200;
  });
}

function withReport(tool: DeviceRecord, toolEvent: AlertMap): DeviceRecord {
  const { eloNumber, toolAlerts = [] } = tool;
  const reported = mapAlertsFromEvent(getToolAlertsByElo(eloNumber), toolEvent);
  const added = alertsFilter(reported, toolAlerts);
  const find = (...keys: AlertKey[]) => reported.find(({ key }) => keys.includes(key));
  return {
    ...tool,
    toolAlerts: added.length > 0 ? keepAlerts([...toolAlerts, ...added]) : toolAlerts,
    isServiceAlmostDue: find("WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_PRE"),
    isServiceRequired: find("WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME"),
    isJawsCheckDueShow: find("WARNING_POWERTRAIN_EVENT_SPINDLE_REPLACEMENT_DUE"),
    isCycleDurationShow: Boolean(find("ERROR_POWERTRAIN_EVENT_CYCLE_DURATION")),
    isELVReminderDueShow: Boolean(find("ERROR_POWERTRAIN_EVENT_ELV_DURATION")),
    readReminderCurrentValue: Boolean(
      find(
        "WARNING_POWERTRAIN_EVENT_SPINDLE_CLEANING_DUE",
        "WARNING_POWERTRAIN_EVENT_SPINDLE_REPLACEMENT_DUE",
        "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_PRE",
        "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME",
      ),
    ),
  };
}

const endOfToday = (): number => localDate().endOf("day").valueOf();

export const alertsReducer = reducerOf<DeviceRecord>({
  "device/DEVICE_TOOLEVENTS_UPDATED": (tool, { toolEvent }) =>
    Object.keys(toolEvent).length > 0 ? withReport(tool, toolEvent) : tool,
  "device/PASSED_PRE_CHECK_FOR_CONNECTION": (tool) => ({
    ...tool,
    toolAlerts: endAlerts(tool.toolAlerts),
  }),
  // Deleted alerts stay in the list, since they still keep the same alert from coming back too soon.
  "device/DEVICE_TOOLALERTS_DELETE": (tool, { selectedIds }) => ({
    ...tool,
    toolAlerts: tool.toolAlerts?.map((alert) =>
      selectedIds.includes(alert.id) ? { ...alert, deleted: true, read: true } : alert,
    ),
  }),
  "device/DEVICE_TOOLALERT_READ": (tool, { alertId }) => ({
    ...tool,
    toolAlerts: tool.toolAlerts?.map((alert) =>
      alert.id === alertId ? { ...alert, read: true } : alert,
    ),
  }),

  "device/COIN_LOW_SHOW_NEXT_MONTH": (tool, { coinLowShowNextMonth }) => ({
    ...tool,
    coinLowShowNextMonth: coinLowShowNextMonth && Date.now(),
    coinLowShowNextDay: endOfToday(),
  }),
  "device/REST_REMINDER_SHOW_NEXT_TIME": (tool) => ({ ...tool, cycleDurationShowNextTime: true }),
  "device/REST_REMINDER_SHOW_RESET": (tool) => ({ ...tool, cycleDurationShowNextTime: null }),
  "device/JAWS_CHECK_DUE_NEXT_DAY": (tool) => ({ ...tool, jawsCheckDueShowNextDay: endOfToday() }),
  "device/SERVICE_ALMOST_DUE_NEXT_DAY": (tool) => ({
    ...tool,
    serviceAlmostDueShowNextDay: endOfToday(),
  }),
  "device/SERVICE_REQUIRED_NEXT_DAY": (tool) => ({
    ...tool,
    serviceRequiredShowNextDay: endOfToday(),
  }),
});
