import { tc } from "#/connectivity-module/host/texts";
import { hasMessage } from "#/connectivity-module/state/devices/selectors";
import { useModuleSelector } from "#/connectivity-module/state/hooks";
import { TavikMessageModal } from "#/connectivity-module/ui/tavikMessageModal";

/** The type of each notice, by the name of its texts. */
const types = {
  maintenanceAlmostDue: "warning",
  maintenanceRequired: "warning",
  restReminder: "error",
  dailyELVReminder: "error",
} as const;

interface DueNoticeProps {
  notice: keyof typeof types;
  onDismiss: () => void;
}

/** Tells the member that something is due, such as a rest. Waits while the module shows a message of its own. */
export function DueNotice({ notice, onDismiss }: DueNoticeProps) {
  const isMessageOpen = useModuleSelector(hasMessage);
  if (isMessageOpen) return null;
  return (
    <TavikMessageModal
      message={{
        type: types[notice],
        title: tc(`modal.${notice}.title`),
        body: tc(`modal.${notice}.content`),
      }}
      dismiss={onDismiss}
    />
  );
}
