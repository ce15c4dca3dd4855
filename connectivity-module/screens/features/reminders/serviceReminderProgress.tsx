import { useEffect, useEffectEvent } from "react";

import { commonActions } from "#/connectivity-module/state/common/common";
import { useModuleDispatch, useTool } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import {
  getNavigateDetailPage,
  getReminderBackgroundColorByEloNumber,
  getReminderPercentage,
  getReminderTitleByEloNumber,
  isMarksShow,
} from "#/connectivity-module/state/tool/reminders";
import { valueOf } from "#/connectivity-module/state/tool/selectors";

import { ReminderBar } from "./reminderBar";

interface ServiceReminderProgressProps {
  id: string;
  /** False on the page that a press would open. */
  clickEnabled?: boolean;
}

/** How much a Bluetooth tool may work until its maintenance or the check of its jaws. Nothing while its reminder is off. */
export const ServiceReminderProgress = (props: ServiceReminderProgressProps) =>
  useTool(props.id, (tool) => tool.capabilities.TOOL_MAINTENANCE_REMINDER_ON?.value) === true ? (
    <Progress {...props} />
  ) : null;

function Progress({ id, clickEnabled = true }: ServiceReminderProgressProps) {
  const elo = useTool(id, (tool) => tool.eloNumber) ?? "";
  const used = useTool(id, (tool) => valueOf(tool, "TOOL_MAINTENANCE_REMINDER_COUNTER"));
  const total = useTool(id, (tool) => valueOf(tool, "TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD"));
  const isConnected = useTool(id, (tool) => tool.connected);
  const dispatch = useModuleDispatch();

  const read = useEffectEvent(() => {
    if (isConnected) dispatch(deviceActions.readDeviceReminderCurrentValue({ id })(true));
  });
  useEffect(() => read(), []);

  const page = clickEnabled ? getNavigateDetailPage(elo) : undefined;
  return (
    <ReminderBar
      title={getReminderTitleByEloNumber(elo)}
      darkPercentage={getReminderPercentage(used, total)}
      backgroundColor={getReminderBackgroundColorByEloNumber(elo, used, total)}
      isMarksShow={isMarksShow(elo)}
      onPress={page && (() => dispatch(commonActions.navigateToPage(page, { id })))}
    />
  );
}
