import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import {
  canBeServiced,
  canSwitchServiceReminder,
  hoursBeforeSwitch,
} from "#/connectivity-module/state/nfc/serviceReminder";
import { isServiceReminderOn } from "#/connectivity-module/state/nfc/toolSwitches";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { SwitchCell } from "#/connectivity-module/ui/switchCell";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";

import { useToolPage } from "../../useToolPage";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";
import { NfcResetRow } from "./nfcResetRow";
import { asRow } from "./reminderBar";
import { ServiceReminderProgressNFC } from "./serviceReminderProgressNFC";

export default toolScreen(function ToolFeatureServiceReminderDetailNFC({ tool }) {
  useToolPage("ServiceReminderPage", tool);
  const dispatch = useModuleDispatch();
  const { id, uid = "", capabilities } = tool;
  const { isServiceReminderEnabled } = capabilities.SERVICE_REMINDER_SETTINGS?.value ?? {};
  const isOn = isServiceReminderEnabled === 1;
  const isFixed = !canSwitchServiceReminder(tool);
  const isTooEarly = !canBeServiced(tool);
  return (
    <SettingPage tool={tool} title="toolDetail.maintenanceReminder.title">
      <SwitchCell
        text={tc("toolDetail.maintenanceReminder.reminderFunction")}
        value={isServiceReminderOn(tool)}
        disabled={isFixed}
        greyOut={isFixed}
        onValueChange={(enabled) =>
          dispatch(deviceActions.switchServiceReminder(tool)(uid, enabled))
        }
      />
      {/* The switch also shows a change that waits for the next tap. The rows appear once the tool has taken it. */}
      {isOn && (
        <>
          <TableCellDivider space="left-side" />
          <ServiceReminderProgressNFC id={id} textStyle={asRow} />
          <NfcResetRow
            disabled={isTooEarly}
            onReset={() => dispatch(deviceActions.resetServiceReminder(tool)(uid))}
          />
        </>
      )}
      {isFixed && (
        <ToolFeatureFunctionDescription
          description={tc("toolDetail.maintenanceReminder.staysOn", { hours: hoursBeforeSwitch })}
        />
      )}
      {isOn && isTooEarly && (
        <ToolFeatureFunctionDescription
          description={tc("toolDetail.maintenanceReminder.firstReset")}
        />
      )}
      <ToolFeatureFunctionDescription
        description={tc("toolDetail.maintenanceReminder.description")}
      />
    </SettingPage>
  );
});
