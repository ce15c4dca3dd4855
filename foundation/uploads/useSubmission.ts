import { useState } from "react";

import { useReply } from "../api/useReply";

interface Run {
  /** The member has turned back, or the page is gone. */
  signal: AbortSignal;
  /** From here on things are stored for good, and there is no way back. */
  beginSending: () => void;
}

/** Files go up first, and may be given up; then follows what they belong to. One submission runs at a time. */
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
    /** For the back arrow and the back key: gives up what can be given up, and leaves only when nothing runs. */
    goBack: (leave: () => void) => {
      if (!isWaiting) leave();
      else if (!isSending) end();
    },
  };
}
