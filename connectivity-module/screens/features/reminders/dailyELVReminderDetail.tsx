import { useState } from "react";

import elvReminderImage from "#/assets/images/elvReminderImage.png";
import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import {
  getELVReminderBackgroundColor,
  getReminderPercentage,
} from "#/connectivity-module/state/tool/reminders";
import { canBeSet, isELVReminderDueShow } from "#/connectivity-module/state/tool/selectors";
import { TavikICInfo } from "#/connectivity-module/ui/icons";
import { TrlonIconSize } from "#/connectivity-module/ui/looks";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { TavikMessageModal } from "#/connectivity-module/ui/tavikMessageModal";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";

import { useToolPage } from "../../useToolPage";
import { Confirmation } from "../frame/confirmation";
import { SettingPage } from "../frame/settingPage";
import { SettingSwitch } from "../frame/settingSwitch";
import { toolScreen } from "../frame/toolScreen";
import { DueNotice } from "./dueNotice";
import { ReminderBar } from "./reminderBar";
import { ResetRow } from "./resetRow";

const title = "toolDetail.dailyELVReminder.title";

export default toolScreen(function ToolFeatureDailyELVReminderDetail({ tool }) {
  useToolPage("ELVReminderPage", tool);
  const [isExplaining, setExplaining] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const [isDismissed, setDismissed] = useState(false);
  const dispatch = useModuleDispatch();
  const {
    TOOL_ELV_REMINDER_ON: reminder,
    TOOL_ELV_REMINDER_COUNTER: counter,
    TOOL_ELV_REMINDER_ALERT_THRESHOLD: threshold,
  } = tool.capabilities;
  // Whoever has reached the daily limit must stop, so the button then starts a new cycle for another person.
  const isAtLimit = isELVReminderDueShow(tool);
  const newCycle = isAtLimit ? "restart" : "dailyCheck";

  const reset = () =>
    dispatch(
      deviceActions.resetELVReminder(tool)({
        message: tc("messageBanner.dailyELVReminder.resetSuccess"),
        type: "success",
        timeout: 3000,
      }),
    );
  return (
    <SettingPage
      tool={tool}
      title={title}
      titleIcon={
        <TavikICInfo
          size={TrlonIconSize.xlarge}
          accessibilityLabel={tc("toolDetail.dailyELVReminder.tips.title")}
          onPress={() => setExplaining(true)}
        />
      }
    >
      <SettingSwitch tool={tool} name="TOOL_ELV_REMINDER_ON" text={tc(title)} />
      {reminder?.value === true && (
        <>
          <TableCellDivider space="left-side" />
          <ReminderBar
            title={tc("toolDetail.dailyELVReminder.remainingTimes")}
            darkPercentage={getReminderPercentage(counter?.value, threshold?.value)}
            backgroundColor={getELVReminderBackgroundColor(counter?.value, threshold?.value)}
            isMarksShow
          />
          <ResetRow
            prompt={tc("toolDetail.dailyELVReminder.prompt")}
            text={tc(`toolDetail.dailyELVReminder.${newCycle}.button`)}
            disabled={!canBeSet(tool)}
            onPress={() => setAsking(true)}
          />
        </>
      )}
      <ToolFeatureFunctionDescription description={tc("toolDetail.dailyELVReminder.description")} />
      {isAtLimit && !isDismissed && (
        <DueNotice notice="dailyELVReminder" onDismiss={() => setDismissed(true)} />
      )}
      {isExplaining && (
        <TavikMessageModal
          message={{
            type: "info",
            title: tc("toolDetail.dailyELVReminder.tips.title"),
            body: tc("toolDetail.dailyELVReminder.tips.content"),
          }}
          dismiss={() => setExplaining(false)}
        />
      )}
      {isAsking && (
        <Confirmation
          picture={isAtLimit ? elvReminderImage : undefined}
          title={tc(`toolDetail.dailyELVReminder.${newCycle}.title`)}
          body={tc(`toolDetail.dailyELVReminder.${newCycle}.content`)}
          onConfirm={reset}
          onClose={() => setAsking(false)}
        />
      )}
    </SettingPage>
  );
});
