import { tc } from "#/connectivity-module/host/texts";
import { commonActions } from "#/connectivity-module/state/common/common";
import { selectConfirmDeleteAlert } from "#/connectivity-module/state/common/selectors";
import { useModuleDispatch, useModuleSelector } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import type { ToolAlert } from "#/connectivity-module/vocabulary/alerts";

import { Confirmation } from "../../features/frame/confirmation";

/** Deletes alerts of a tool, and says so. */
export function useDeletion(toolId: string) {
  const dispatch = useModuleDispatch();
  return (ids: readonly string[], text: "alertDeleteMessage" | "alertsDeleteMessage") => {
    dispatch(deviceActions.deleteAlerts({ id: toolId })(ids));
    const message = tc(`toolDetail.alerts.${text}`);
    dispatch(commonActions.displayMessageBanner({ message, type: "error", timeout: 3000 }));
  };
}

interface DeletionQuestionProps {
  /** Those that the page shows. */
  alerts: readonly ToolAlert[];
  onDelete: (id: string) => void;
}

/** Asks for confirmation once the member has chosen to delete one of these alerts. */
export function DeletionQuestion({ alerts, onDelete }: DeletionQuestionProps) {
  const askedId = useModuleSelector(selectConfirmDeleteAlert);
  const dispatch = useModuleDispatch();
  const asked = alerts.find(({ id }) => id === askedId);
  if (!asked) return null;
  return (
    <Confirmation
      title={tc("toolDetail.alerts.alertDeleteTitle")}
      body={tc("toolDetail.alerts.deleteText")}
      confirmText={tc("toolDetail.alerts.delete")}
      onConfirm={() => onDelete(asked.id)}
      onClose={() => dispatch(commonActions.confirmDeleteAlert(null))}
    />
  );
}
