import type { StyleProp, TextStyle } from "react-native";

import { tc } from "#/connectivity-module/host/texts";
import { useTool } from "#/connectivity-module/state/hooks";
import { clutchesSinceService } from "#/connectivity-module/state/nfc/serviceReminder";
import {
  getReminderBackgroundColor,
  getReminderPercentage,
} from "#/connectivity-module/state/tool/reminders";

import { ReminderBar } from "./reminderBar";

interface ServiceReminderProgressWistelProps {
  id: string;
  textStyle?: StyleProp<TextStyle>;
}

/** How much a tool may work until its maintenance, where the app counts for it. Nothing while this reminder is off. */
export function ServiceReminderProgressWistel({
  id,
  textStyle,
}: ServiceReminderProgressWistelProps) {
  const reminder = useTool(id, (tool) => tool.simulateServiceReminderSetting);
  const used = useTool(id, clutchesSinceService);
  if (!reminder?.enabled) return null;
  return (
    <ReminderBar
      title={tc("toolDetail.maintenanceReminder.remainingTimes")}
      textStyle={textStyle}
      darkPercentage={getReminderPercentage(used, reminder.cycle)}
      backgroundColor={getReminderBackgroundColor(used, reminder.cycle)}
    />
  );
}
