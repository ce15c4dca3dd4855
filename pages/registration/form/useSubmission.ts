import { useEffect, useRef, useState } from "react";

import { Toast } from "../../../common/overlays/toast";
import { useAppNavigation } from "../../../foundation/navigation/useAppNavigation";
import { useAppSelector } from "../../../foundation/store/hooks";
import { I18n, type TextKey } from "../../../foundation/text/I18n";
import { type Outcome, registerTools } from "./registerTools";
import type { Kit } from "./registrationItems";
import type { Problem } from "./validation";

type Submission =
  | { step: "open" }
  /** Nothing has been registered yet, so the member may still turn back. */
  | { step: "preparing" }
  | { step: "sending" }
  /** The form only leads on to where the registration goes on. */
  | { step: "registered"; next: "uploadInvoice" | "success" };

interface SubmissionProps {
  kit: Kit;
  /** The tool's photo as a data address. */
  picture: string | undefined;
  onProblem: (problem: Problem) => void;
  /** What is left to register has perhaps changed. */
  onRegisteredInPart: () => void;
}

export function useSubmission({ kit, picture, onProblem, onRegisteredInPart }: SubmissionProps) {
  const navigation = useAppNavigation();
  const isBackFromInvoice = useAppSelector(
    (state) => state.productRegister.fromUploadInvoiceBackToRegister,
  );
  const [submission, setSubmission] = useState<Submission>({ step: "open" });
  // Two presses can come before the form is drawn again.
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  const current: Submission =
    isBackFromInvoice && submission.step === "open"
      ? { step: "registered", next: "uploadInvoice" }
      : submission;

  const showError = (errorMessage?: TextKey) => navigation.push("error", { errorMessage });

  const conclude = (outcome: Outcome) => {
    if (outcome.step !== "registered") setSubmission({ step: "open" });
    if (outcome.step === "incomplete") {
      onProblem(outcome.problem);
    } else if (outcome.step === "refused") {
      if (outcome.isPerhapsInPart) onRegisteredInPart();
      showError(outcome.errorMessage);
    } else {
      setSubmission(outcome);
      if (outcome.hasLostInvoice) Toast.info(I18n.t("uploadInvoice.upload_failed"));
      navigation.push(outcome.next);
    }
  };

  const submit = async () => {
    if (running.current || !navigation.isFocused()) return;
    if (current.step === "registered") {
      navigation.push(current.next);
      return;
    }
    if (kit.isMainToolRegistered && kit.selected.length === 0) {
      showError("errorCode.REGISTRATION_PRODUCT_ALREADY_REGISTERED");
      return;
    }
    const ended = new AbortController();
    running.current = ended;
    setSubmission({ step: "preparing" });
    const outcome = await registerTools({
      kit,
      picture,
      ended: ended.signal,
      onSending: () => setSubmission({ step: "sending" }),
    });
    if (ended.signal.aborted) return;
    running.current = undefined;
    if (outcome) conclude(outcome);
  };

  /** Ends a submission that has registered nothing yet. */
  const turnBack = () => {
    running.current?.abort();
    running.current = undefined;
    setSubmission({ step: "open" });
  };

  return { submission: current, submit, turnBack };
}
