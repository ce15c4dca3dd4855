import type { AlertMap } from "../../vocabulary/alerts";
import { action } from "../action";

/** What a tool warns of, and until when the member wants to hear no more of it. */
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
