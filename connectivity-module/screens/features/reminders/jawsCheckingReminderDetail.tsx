import { useState } from "react";

import permissionCenter02 from "#/assets/images/permissionCenter02.png";
import { formatNumber, numberOptionsGenerator } from "#/connectivity-module/host/numbers";
import { tc } from "#/connectivity-module/host/texts";
import { hasMessage } from "#/connectivity-module/state/devices/selectors";
import { useModuleDispatch, useModuleSelector } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { canBeSet, isJawsCheckDueShow, valueOf } from "#/connectivity-module/state/tool/selectors";
import { MessageCard } from "#/connectivity-module/ui/messageCard";
import { ModalPicture } from "#/connectivity-module/ui/modalPicture";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";

import { useToolPage } from "../../useToolPage";
import { Confirmation } from "../frame/confirmation";
import { PickerCell } from "../frame/pickerCell";
import { SettingPage } from "../frame/settingPage";
import { SettingSwitch } from "../frame/settingSwitch";
import { toolScreen } from "../frame/toolScreen";
import { useWrite } from "../frame/useWrite";
import { ResetRow } from "./resetRow";
import { ServiceReminderProgress } from "./serviceReminderProgress";

/** The choices for the number of rivets until the next check of the jaws. The most common one comes first. */
const rivets = [10_000, ...numberOptionsGenerator(1500, 10_000, 500)];

export default toolScreen(function ToolFeatureJawsCheckingReminderDetail({ tool }) {
  useToolPage("JawsCheckingReminderPage", tool);
  useToolPage("ServiceReminderPage", tool);
  const [isAsking, setAsking] = useState(false);
  const dispatch = useModuleDispatch();
  const write = useWrite(tool);
  const isMessageOpen = useModuleSelector(hasMessage);

  const reset = () =>
    dispatch(
      deviceActions.resetReminderCurrentValue(tool)({
        message: tc("toolDetail.jawsCheckingReminder.resetMessage"),
        type: "success",
        timeout: 3000,
      }),
    );
  return (
    <SettingPage tool={tool} title="toolDetail.jawsCheckingReminder.title">
      <SettingSwitch
        tool={tool}
        name="TOOL_MAINTENANCE_REMINDER_ON"
        text={tc("toolDetail.jawsCheckingReminder.reminderFunction")}
        onSwitched={(isOn) => dispatch(deviceActions.readDeviceReminderCurrentValue(tool)(isOn))}
      />
      {tool.capabilities.TOOL_MAINTENANCE_REMINDER_ON?.value === true && (
        <>
          <TableCellDivider space="left-side" />
          <PickerCell
            text={tc("toolDetail.jawsCheckingReminder.setting")}
            value={valueOf(tool, "TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD") ?? 0}
            values={rivets}
            textOf={(value) =>
              `${formatNumber(value)} ${tc("toolDetail.jawsCheckingReminder.rivets")}`
            }
            disabled={!canBeSet(tool)}
            onChoose={(value) => write({ TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD: value })}
          />
          <TableCellDivider space="left-side" />
          <ServiceReminderProgress id={tool.id} />
          <ResetRow
            prompt={tc("toolDetail.jawsCheckingReminder.prompt")}
            text={tc("toolDetail.jawsCheckingReminder.reset.button")}
            disabled={!canBeSet(tool)}
            onPress={() => setAsking(true)}
          />
        </>
      )}
      <ToolFeatureFunctionDescription
        description={tc("toolDetail.jawsCheckingReminder.description")}
      />
      {isJawsCheckDueShow(tool) && !isMessageOpen && (
        <MessageCard
          scene={<ModalPicture picture={permissionCenter02} />}
          title={tc("modal.jawsRemind.title")}
          body={tc("modal.jawsRemind.content")}
          buttons={[
            {
              type: "secondary",
              text: tc("modal.jawsRemind.jawsReplaced"),
              onPress: () => setAsking(true),
            },
            {
              type: "tertiary",
              text: tc("modal.jawsRemind.remindMeLater"),
              onPress: () => dispatch(deviceActions.setJawsCheckDueShowNextDay(tool)()),
            },
          ]}
        />
      )}
      {isAsking && (
        <Confirmation
          title={tc("toolDetail.jawsCheckingReminder.reset.title")}
          body={tc("toolDetail.jawsCheckingReminder.reset.content")}
          onConfirm={reset}
          onClose={() => setAsking(false)}
        />
      )}
    </SettingPage>
  );
});
