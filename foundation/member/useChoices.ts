import { useReply } from "../api/useReply";
import { dynamicToastInfo } from "../feedback/toast";
import { I18n } from "../text/I18n";

/**
 * A list that a press opens. It is asked for before it is needed, without a word when that fails; a press waits for it,
 * asks again and is told why there is none.
 */
export function useChoices<Row, Question>(
  about: Question | undefined,
  ask: (about: Question) => Promise<readonly Row[]>,
) {
  const { reply, whenKnown, isPressed } = useReply({ about, ask, isSilent: true });
  return {
    /** Undefined while nobody knows them. */
    rows: reply,
    /** A press waits for the list; for the overlay. */
    isPressed,
    open: (show: (rows: readonly Row[]) => void) =>
      whenKnown((rows) => {
        if (rows.length > 0) show(rows);
        else dynamicToastInfo(I18n.t("userRegistration.no_options"), 2);
      }),
  };
}
