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
  const stage = useRef<"uploading" | "sending">(undefined);
  const { send, isWaiting, end } = useReply({
    ask: async (work: (run: Run) => Promise<void>, signal) => {
      stage.current = "uploading";
      const beginSending = () => {
        stage.current = "sending";
      };
      try {
        await work({ signal, beginSending });
      } finally {
        if (!signal.aborted) stage.current = undefined;
      }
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
      if (!stage.current) return leave();
      if (stage.current === "sending") return;
      stage.current = undefined;
      end();
    },
  };
}
