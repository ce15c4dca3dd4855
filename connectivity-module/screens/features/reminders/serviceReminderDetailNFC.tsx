import { tc } from "../../../host/texts";
import { useModuleDispatch } from "../../../state/hooks";
import { canBeServiced, canSwitchServiceReminder } from "../../../state/nfc/serviceReminder";
import { isServiceReminderOn } from "../../../state/nfc/toolSwitches";
import { deviceActions } from "../../../state/tool/deviceActions";
import { SwitchCell } from "../../../ui/switchCell";
import { TableCellDivider } from "../../../ui/tableCellDivider";
import { ToolFeatureFunctionDescription } from "../../../ui/toolFeatureFunctionDescription";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";
import { useToolPage } from "../../useToolPage";
import { NfcResetRow } from "./nfcResetRow";
import { asRow } from "./reminderBar";
import { ServiceReminderProgressNFC } from "./serviceReminderProgressNFC";

export default toolScreen(function ToolFeatureServiceReminderDetailNFC({ tool }) {
  useToolPage("ServiceReminderPage", tool);
  const dispatch = useModuleDispatch();
  const { id, uid = "", capabilities } = tool;
  const { isServiceReminderEnabled } = capabilities.SERVICE_REMINDER_SETTINGS?.value ?? {};
  const isFixed = !canSwitchServiceReminder(tool);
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
      {/* Not what the switch shows: the rows come once the tool has taken it. */}
      {isServiceReminderEnabled === 1 && (
        <>
          <TableCellDivider space="left-side" />
          <ServiceReminderProgressNFC id={id} textStyle={asRow} />
          <NfcResetRow
            disabled={!canBeServiced(tool)}
            onReset={() => dispatch(deviceActions.resetServiceReminder(tool)(uid))}
          />
        </>
      )}
      <ToolFeatureFunctionDescription
        description={tc("toolDetail.maintenanceReminder.description")}
      />
    </SettingPage>
  );
});
