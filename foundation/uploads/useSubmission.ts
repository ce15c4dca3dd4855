import { useState } from "react";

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
  const [isSending, setIsSending] = useState(false);
  const { send, isWaiting, end } = useReply({
    ask: (work: (run: Run) => Promise<void>, signal) => {
      setIsSending(false);
      return work({ signal, beginSending: () => setIsSending(true) });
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
      else if (!isSending) end();
    },
  };
}
