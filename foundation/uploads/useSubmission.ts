import { useEffect, useRef, useState } from "react";

interface Run {
  /** The member has turned back, or the page is gone. */
  ended: AbortSignal;
  /** From here on things are stored for good, and there is no way back. */
  beginSending: () => void;
}

/** Files go up first, and may be given up; then follows what they belong to. One submission runs at a time. */
export function useSubmission() {
  const [step, setStep] = useState<"open" | "preparing" | "sending">("open");
  // Two presses can come before the page is drawn again.
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  const end = () => {
    running.current?.abort();
    running.current = undefined;
    setStep("open");
  };

  return {
    isRunning: step !== "open",

    submit: async (work: (run: Run) => Promise<void>) => {
      if (running.current) return;
      const run = new AbortController();
      running.current = run;
      setStep("preparing");
      try {
        await work({ ended: run.signal, beginSending: () => setStep("sending") });
      } finally {
        if (!run.signal.aborted) end();
      }
    },

    /** For the back arrow and the back key: gives up what can be given up, and leaves only when nothing runs. */
    goBack: (leave: () => void) => {
      if (step === "preparing") end();
      else if (step === "open") leave();
    },
  };
}
