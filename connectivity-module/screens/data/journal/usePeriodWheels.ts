import { useState } from "react";

import { showWheelPicker } from "#/common/overlays/wheelPicker";
import { tc } from "#/connectivity-module/host/texts";
import type { ToolJournalState } from "#/connectivity-module/state/journal/journal";

import { offeredTimes, type Period } from "./period";
import { dayText, timeText } from "./periodTexts";

/** Lets the member move one end of the period: on the first wheel the day, on the second one the hour. */
export function usePeriodWheels(
  journal: ToolJournalState,
  period: Period | undefined,
  onChoose: (period: Period) => void,
) {
  const [picked, setPicked] = useState<keyof Period>();

  const pick = (end: keyof Period) => {
    if (!period) return;
    const offered = offeredTimes(journal, end, period);
    const day = offered.findIndex((times) => times.includes(period[end]));
    setPicked(end);
    showWheelPicker({
      title: tc(`toolDetail.journal.reportSection.${end}Selection`),
      confirmText: tc("modal.save"),
      cancelText: tc("modal.cancel"),
      columns: ([chosenDay = 0]) => [
        offered.map(([first = 0]) => dayText(first)),
        (offered[chosenDay] ?? []).map(timeText),
      ],
      chosen: [day, offered[day]?.indexOf(period[end]) ?? 0],
      onConfirm: ([chosenDay = 0, hour = 0]) => {
        setPicked(undefined);
        const time = offered[chosenDay]?.[hour];
        if (time !== undefined) onChoose({ ...period, [end]: time });
      },
      onCancel: () => setPicked(undefined),
    });
  };
  return { picked, pick };
}
