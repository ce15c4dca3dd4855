import { tc } from "#/connectivity-module/host/texts";
import { commonActions } from "#/connectivity-module/state/common/common";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import {
  hoursBeforeMaintenance,
  isMaintenanceEnabled,
  isServiceAlmostDue,
  isServiceRequired,
} from "#/connectivity-module/state/tool/selectors";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";

import { useToolPage } from "../../useToolPage";
import { SettingPage } from "../frame/settingPage";
import { SettingSwitch } from "../frame/settingSwitch";
import { toolScreen } from "../frame/toolScreen";
import { DueNotice } from "./dueNotice";
import { MaintenanceDialogs } from "./maintenanceDialogs";
import { ResetRow } from "./resetRow";
import { ServiceReminderProgress } from "./serviceReminderProgress";

export default toolScreen(function ToolFeatureServiceReminderDetail({ tool }) {
  useToolPage("ServiceReminderPage", tool);
  const dispatch = useModuleDispatch();
  const isOn = tool.capabilities.TOOL_MAINTENANCE_REMINDER_ON?.value === true;
  const disabled = !isMaintenanceEnabled(tool);
  const hours = hoursBeforeMaintenance(tool);
  const warnOnceMore = () =>
    dispatch(
      commonActions.displayMessageBanner({
        message: tc("messageBanner.maintenanceReminder.resetPrompt"),
        type: "warning",
        timeout: 5000,
      }),
    );
  return (
    <SettingPage tool={tool} title="toolDetail.maintenanceReminder.title">
      <SettingSwitch
        tool={tool}
        name="TOOL_MAINTENANCE_REMINDER_ON"
        text={tc("toolDetail.maintenanceReminder.reminderFunction")}
        disabled={disabled}
        onSwitched={(value) => dispatch(deviceActions.readDeviceReminderCurrentValue(tool)(value))}
      />
      {isOn && (
        <>
          <TableCellDivider space="left-side" />
          <ServiceReminderProgress id={tool.id} clickEnabled={false} />
          <ResetRow
            prompt={tc("toolDetail.maintenanceReminder.prompt")}
            text={tc("toolDetail.maintenanceReminder.reset.button")}
            disabled={disabled}
            onPress={() => dispatch(deviceActions.preCheckForMaintenance(tool)(tool.id))}
          />
        </>
      )}
      {hours !== undefined && (
        <ToolFeatureFunctionDescription
          description={tc("toolDetail.maintenanceReminder.tooEarly", { hours })}
        />
      )}
      <ToolFeatureFunctionDescription
        description={tc("toolDetail.maintenanceReminder.description")}
      />
      {isOn && isServiceAlmostDue(tool) && (
        <DueNotice
          notice="maintenanceAlmostDue"
          onDismiss={() => {
            dispatch(deviceActions.setServiceAlmostDueShowNextDay(tool)());
            warnOnceMore();
          }}
        />
      )}
      {isOn && isServiceRequired(tool) && (
        <DueNotice
          notice="maintenanceRequired"
          onDismiss={() => {
            dispatch(deviceActions.setServiceRequiredShowNextDay(tool)());
            warnOnceMore();
          }}
        />
      )}
      <MaintenanceDialogs tool={tool} />
    </SettingPage>
  );
});
