import { useState } from "react";

import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { isServiceReminderRequired } from "#/connectivity-module/state/nfc/serviceReminder";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { SwitchCell } from "#/connectivity-module/ui/switchCell";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";

import { useToolPage } from "../../useToolPage";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";
import { DueNotice } from "./dueNotice";
import { NfcResetRow } from "./nfcResetRow";
import { asRow } from "./reminderBar";
import { ServiceReminderProgressWistel } from "./serviceReminderProgressWistel";

export default toolScreen(function ToolFeatureServiceReminderWistelDetail({ tool }) {
  useToolPage("ServiceReminderPage", tool);
  const [isDismissed, setDismissed] = useState(false);
  const dispatch = useModuleDispatch();
  const { id, uid = "", simulateServiceReminderSetting: reminder } = tool;
  const isOn = reminder?.enabled === true;
  return (
    <SettingPage tool={tool} title="toolDetail.maintenanceReminder.title">
      <SwitchCell
        text={tc("toolDetail.maintenanceReminder.reminderFunction")}
        value={isOn}
        onValueChange={(enabled) =>
          dispatch(deviceActions.switchSimulateServiceReminder(tool)(uid, enabled))
        }
      />
      {isOn && (
        <>
          <TableCellDivider space="left-side" />
          <ServiceReminderProgressWistel id={id} textStyle={asRow} />
          <NfcResetRow
            onReset={() => dispatch(deviceActions.resetSimulateServiceReminder(tool)(uid))}
          />
        </>
      )}
      <ToolFeatureFunctionDescription
        description={tc("toolDetail.maintenanceReminder.description")}
      />
      {isServiceReminderRequired(tool) && !isDismissed && (
        <DueNotice notice="maintenanceRequired" onDismiss={() => setDismissed(true)} />
      )}
    </SettingPage>
  );
});
