import { useState } from "react";

import maintenanceReminderImage from "#/assets/images/maintenanceReminderImage.png";
import { tc } from "#/connectivity-module/host/texts";

import { Confirmation } from "../frame/confirmation";
import { ResetRow } from "./resetRow";

interface NfcResetRowProps {
  disabled?: boolean;
  /** Once the member has confirmed it. */
  onReset: () => void;
}

/** Resets the maintenance reminder of an NFC tool, after a confirmation. */
export function NfcResetRow({ disabled, onReset }: NfcResetRowProps) {
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <ResetRow
        prompt={tc("toolDetail.maintenanceReminder.prompt")}
        text={tc("toolDetail.maintenanceReminder.reset.button")}
        disabled={disabled}
        onPress={() => setAsking(true)}
      />
      {isAsking && (
        <Confirmation
          picture={maintenanceReminderImage}
          title={tc("toolDetail.maintenanceReminder.reset.title")}
          body={tc("toolDetail.maintenanceReminder.reset.content")}
          onConfirm={onReset}
          onClose={() => setAsking(false)}
        />
      )}
    </>
  );
}
