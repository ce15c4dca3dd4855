import { useRef } from "react";

import { useReply } from "../api/useReply";

interface Run {
  /** Aborted when the member cancels, or when the page is closed. */
  signal: AbortSignal;
  /** Call this before anything is stored for good: from then on the submission can't be cancelled. */
  beginSending: () => void;
}

/**
 * Uploads files first, which can be cancelled, and then submits the record that they belong to. One submission runs at
 * a time.
 */
export function useSubmission() {
  // Not in the state: a press on back can come before the next render.
  const isSending = useRef(false);
  const { send, isWaiting, end } = useReply({
    ask: (work: (run: Run) => Promise<void>, signal) => {
      isSending.current = false;
      const beginSending = () => {
        isSending.current = true;
      };
      return work({ signal, beginSending });
    },
  });
  return {
    isRunning: isWaiting,
    submit: send,
    /**
     * For the back arrow and the back key: cancels the uploads if that is still possible, and leaves only when nothing
     * is running.
     */
    goBack: (leave: () => void) => {
      if (!isWaiting) leave();
      else if (!isSending.current) end();
    },
  };
}
