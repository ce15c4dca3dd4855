import { useRef, useState } from "react";

import { useReply } from "../api/useReply";
import { loginCheck } from "../session/memberSession";

/** What a submission under way gets. */
export interface SubmissionControl {
  /** Aborted when the member cancels, or when the page is closed: nobody waits for the outcome any more. */
  signal: AbortSignal;
  /**
   * Call this before anything is stored for good: from then on the submission can't be cancelled. Fails if the member
   * has cancelled it or the login has ended. If only the page was closed, by a link for instance, it goes on.
   */
  beginSending: () => void;
}

/**
 * Uploads files first, which can be cancelled, and then submits the record that they belong to. One submission runs at
 * a time.
 */
export function useSubmission() {
  // Not in the state: a press on back can come before the next render.
  const running = useRef<{ isSending: boolean }>(undefined);
  const [canCancel, setCanCancel] = useState(true);
  const { send, isWaiting, end } = useReply({
    ask: async (work: (control: SubmissionControl) => Promise<void>, signal) => {
      const checkLogin = loginCheck();
      const mine = { isSending: false };
      running.current = mine;
      const beginSending = () => {
        if (running.current !== mine) throw new Error("The member has cancelled.");
        checkLogin();
        mine.isSending = true;
        setCanCancel(false);
      };
      try {
        await work({ signal, beginSending });
      } finally {
        // A cancelled one can end while the next one is being sent.
        if (!signal.aborted) {
          running.current = undefined;
          setCanCancel(true);
        }
      }
    },
  });
  return {
    isRunning: isWaiting,
    /** For the overlay. */
    canCancel,
    submit: send,
    /**
     * For the back arrow and the back key: cancels the uploads if that is still possible, and leaves only when nothing
     * is running.
     */
    goBack: (leave: () => void) => {
      if (!running.current) return leave();
      if (running.current.isSending) return;
      running.current = undefined;
      end();
    },
  };
}
