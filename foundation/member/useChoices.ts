import { useReply } from "../api/useReply";
import { dynamicToastInfo } from "../feedback/toast";
import { I18n } from "../text/I18n";

/**
 * A list of choices that a press opens. It is loaded in advance, without a message if that fails. A press waits for the
 * list, retries, and shows why it can't be loaded.
 */
export function useChoices<Row, Question>(
  about: Question | undefined,
  ask: (about: Question) => Promise<readonly Row[]>,
) {
  const { reply, whenKnown, isPressed } = useReply({ about, ask, isSilent: true });
  return {
    /** Undefined while the list is unknown. */
    rows: reply,
    /** A press is waiting for the list; for the overlay. */
    isPressed,
    open: (show: (rows: readonly Row[]) => void) =>
      whenKnown((rows) => {
        if (rows.length > 0) show(rows);
        else dynamicToastInfo(I18n.t("userRegistration.no_options"), 2);
      }),
  };
}
