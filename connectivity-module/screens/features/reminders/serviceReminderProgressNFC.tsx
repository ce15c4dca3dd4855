import { useState } from "react";
import type { StyleProp, TextStyle } from "react-native";

import { tc } from "#/connectivity-module/host/texts";
import { useTool } from "#/connectivity-module/state/hooks";
import { selectShouldDoServiceMaintenance } from "#/connectivity-module/state/nfc/serviceReminder";
import {
  getReminderPercentage,
  getServiceReminderBackgroundColor,
} from "#/connectivity-module/state/tool/reminders";

import { DueNotice } from "./dueNotice";
import { ReminderBar } from "./reminderBar";

interface ServiceReminderProgressNFCProps {
  id: string;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * How much an NFC tool may work until its maintenance, by the tool's own counter. Nothing while its reminder is off.
 * When the maintenance is due, a notice says so once on each visit.
 */
export function ServiceReminderProgressNFC({ id, textStyle }: ServiceReminderProgressNFCProps) {
  // What the tool holds, not what waits for the next tap.
  const reminder = useTool(id, (tool) => tool.capabilities.SERVICE_REMINDER_SETTINGS?.value);
  const isRequired = useTool(id, selectShouldDoServiceMaintenance);
  const [isDismissed, setDismissed] = useState(false);
  if (reminder?.isServiceReminderEnabled !== 1) return null;

  const {
    serviceReminderCounterCurrentValue: used = 0,
    serviceReminderCounterAlertThreshold: total = 0,
  } = reminder;
  return (
    <>
      <ReminderBar
        title={tc("toolDetail.maintenanceReminder.remainingTimes")}
        textStyle={textStyle}
        darkPercentage={getReminderPercentage(used, total)}
        backgroundColor={getServiceReminderBackgroundColor(used, total)}
      />
      {isRequired && !isDismissed && (
        <DueNotice notice="maintenanceRequired" onDismiss={() => setDismissed(true)} />
      )}
    </>
  );
}
