import { useState } from "react";

import { Toast } from "#/common/overlays/toast";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { I18n, type TextKey } from "#/foundation/text/I18n";
import { useSubmission } from "#/foundation/uploads/useSubmission";

import { type Outcome, registerTools } from "./registerTools";
import type { Kit } from "./registrationItems";
import type { Problem } from "./validation";

const takenKey = "errorCode.REGISTRATION_PRODUCT_ALREADY_REGISTERED";
const ownKey = "errorCode.REGISTRATION_PRODUCT_BY_MINE";

interface RegistrationProps {
  kit: Kit;
  /** The tool's photo as a data address. */
  picture: string | undefined;
  onProblem: (problem: Problem) => void;
  /** What is left to register has perhaps changed. */
  onRegisteredInPart: () => void;
}

export function useRegistration({
  kit,
  picture,
  onProblem,
  onRegisteredInPart,
}: RegistrationProps) {
  const navigation = useAppNavigation();
  const isBackFromInvoice = useAppSelector(
    (state) => state.productRegister.fromUploadInvoiceBackToRegister,
  );
  const { isRunning, submit, goBack } = useSubmission();
  /** Where the registration goes on, once the tools are registered. The form then only leads on to it. */
  const [goesOnAt, setGoesOnAt] = useState<"uploadInvoice" | "success">();
  const next = goesOnAt ?? (isBackFromInvoice && !isRunning ? "uploadInvoice" : undefined);

  const tool = useAppSelector(({ productRegister: { registerProductInfo: held } }) =>
    [held.baretool, held.sn].join(" "),
  );
  /** The tool that an earlier attempt has perhaps registered, though the member heard of a failure. */
  const [attempted, setAttempted] = useState<string>();
  const showError = (reason?: TextKey) => {
    const errorMessage = reason === takenKey && tool === attempted ? ownKey : reason;
    navigation.push("error", { errorMessage });
  };

  const conclude = (outcome: Outcome) => {
    if (outcome.step === "incomplete") {
      onProblem(outcome.problem);
    } else if (outcome.step === "refused") {
      const { errorMessage, mayBeRegistered } = outcome;
      if (mayBeRegistered) onRegisteredInPart();
      if (mayBeRegistered === "tool" && !kit.isMainToolRegistered) setAttempted(tool);
      showError(errorMessage);
    } else {
      setGoesOnAt(outcome.next);
      if (outcome.hasLostInvoice) Toast.info(I18n.t("uploadInvoice.upload_failed"));
      navigation.push(outcome.next);
    }
  };

  const register = () => {
    if (!navigation.isFocused()) return;
    if (next) {
      navigation.push(next);
    } else if (kit.isMainToolRegistered && kit.selected.length === 0) {
      showError(takenKey);
    } else {
      submit(async ({ signal, beginSending }) => {
        const outcome = await registerTools({ kit, picture, signal, onSending: beginSending });
        if (outcome && !signal.aborted) conclude(outcome);
      });
    }
  };

  return { isRegistered: next !== undefined, isRunning, register, goBack };
}
