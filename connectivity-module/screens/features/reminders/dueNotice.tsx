import { tc } from "#/connectivity-module/host/texts";
import { TavikMessageModal } from "#/connectivity-module/ui/tavikMessageModal";

/** What a tool calls for, by the names of their texts. */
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

/** Tells that the time for something has come. */
export const DueNotice = ({ notice, onDismiss }: DueNoticeProps) => (
  <TavikMessageModal
    message={{
      type: types[notice],
      title: tc(`modal.${notice}.title`),
      body: tc(`modal.${notice}.content`),
    }}
    dismiss={onDismiss}
  />
);
