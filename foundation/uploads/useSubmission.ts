import { useRef, useState } from "react";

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
  const stage = useRef<"uploading" | "sending">(undefined);
  const [canCancel, setCanCancel] = useState(true);
  const { send, isWaiting, end } = useReply({
    ask: async (work: (run: Run) => Promise<void>, signal) => {
      stage.current = "uploading";
      const beginSending = () => {
        stage.current = "sending";
        setCanCancel(false);
      };
      try {
        await work({ signal, beginSending });
      } finally {
        if (!signal.aborted) stage.current = undefined;
        setCanCancel(true);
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
      if (!stage.current) return leave();
      if (stage.current === "sending") return;
      stage.current = undefined;
      end();
    },
  };
}
