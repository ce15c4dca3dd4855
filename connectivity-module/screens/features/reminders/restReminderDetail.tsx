import { formatNumber } from "#/connectivity-module/host/numbers";
import { tc } from "#/connectivity-module/host/texts";
import { commonActions } from "#/connectivity-module/state/common/common";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { canBeSet, isCycleDurationShow, valueOf } from "#/connectivity-module/state/tool/selectors";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";

import { useToolPage } from "../../useToolPage";
import { PickerCell } from "../frame/pickerCell";
import { SettingPage } from "../frame/settingPage";
import { SettingSwitch } from "../frame/settingSwitch";
import { toolScreen } from "../frame/toolScreen";
import { useWrite } from "../frame/useWrite";
import { DueNotice } from "./dueNotice";
import { ResetRow } from "./resetRow";

/** How long a tool may be operated before it rests. */
const minutes = [30, 60];

export default toolScreen(function ToolFeatureRestReminderDetail({ tool }) {
  useToolPage("RestReminderPage", tool);
  const dispatch = useModuleDispatch();
  const write = useWrite(tool);

  const reset = () =>
    dispatch(
      deviceActions.resetRestReminder(tool)({
        message: tc("messageBanner.restReminder.resetSuccess"),
        type: "success",
        timeout: 3000,
      }),
    );
  const dismiss = () => {
    dispatch(deviceActions.setRestReminderDueShowNextTime(tool)());
    dispatch(
      commonActions.displayMessageBanner({
        message: tc("messageBanner.restReminder.resetPrompt"),
        type: "error",
        timeout: 5000,
      }),
    );
  };
  return (
    <SettingPage tool={tool} title="toolDetail.restReminder.title">
      <SettingSwitch
        tool={tool}
        name="TOOL_REST_REMINDER_ON"
        text={tc("toolDetail.restReminder.reminderFunction")}
      />
      {tool.capabilities.TOOL_REST_REMINDER_ON?.value === true && (
        <>
          <TableCellDivider space="left-side" />
          <PickerCell
            text={tc("toolDetail.restReminder.setting")}
            value={valueOf(tool, "TOOL_REST_REMINDER_ALERT_THRESHOLD") ?? 0}
            values={minutes}
            textOf={(value) => `${formatNumber(value)} ${tc("toolDetail.restReminder.unit")}`}
            wheelTextOf={(value) =>
              `${formatNumber(value)} ${tc("toolDetail.restReminder.selectUnit")}`
            }
            disabled={!canBeSet(tool)}
            onChoose={(value) => write({ TOOL_REST_REMINDER_ALERT_THRESHOLD: value })}
          />
          <TableCellDivider space="left-side" />
          <ResetRow
            prompt={tc("toolDetail.restReminder.prompt")}
            text={tc("common.reset")}
            // While the tool calls for a rest, also after the member has dismissed the notice.
            disabled={!canBeSet(tool) || !tool.isCycleDurationShow}
            onPress={reset}
          />
        </>
      )}
      <ToolFeatureFunctionDescription description={tc("toolDetail.restReminder.description")} />
      {isCycleDurationShow(tool) && <DueNotice notice="restReminder" onDismiss={dismiss} />}
    </SettingPage>
  );
});
