import { useState } from "react";

import { Toast } from "#/common/overlays/toast";
import { registrationApi } from "#/foundation/api/registration";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { useLeadOn } from "#/foundation/navigation/useLeadOn";
import { useAppSelector } from "#/foundation/store/hooks";
import { mainStore } from "#/foundation/store/mainStore";
import { I18n, type TextKey } from "#/foundation/text/I18n";
import { useSubmission } from "#/foundation/uploads/useSubmission";

import { errorKeyOf } from "../common/errorKey";
import { ownerKey } from "../product/toolLookup";
import { type Outcome, registerTools } from "./registerTools";
import type { Kit } from "./registrationItems";
import type { Problem } from "./validation";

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
  const leadOn = useLeadOn();
  const isBackFromInvoice = useAppSelector(
    (state) => state.productRegister.fromUploadInvoiceBackToRegister,
  );
  const { isRunning, canCancel, submit, goBack } = useSubmission();
  /** Where the registration goes on, once the tools are registered. The form then only leads on to it. */
  const [goesOnAt, setGoesOnAt] = useState<"uploadInvoice" | "success">();
  const next = goesOnAt ?? (isBackFromInvoice && !isRunning ? "uploadInvoice" : undefined);

  const showError = (errorMessage?: TextKey) =>
    leadOn(() => navigation.push("error", { errorMessage }));

  const conclude = (outcome: Outcome) => {
    if (outcome.step === "incomplete") {
      onProblem(outcome.problem);
    } else if (outcome.step === "refused") {
      const { errorMessage, mayBeRegistered } = outcome;
      if (mayBeRegistered) onRegisteredInPart();
      showError(errorMessage);
    } else {
      setGoesOnAt(outcome.next);
      leadOn(() => {
        outcome.enter();
        if (outcome.hasLostInvoice) Toast.info(I18n.t("uploadInvoice.upload_failed"));
        navigation.push(outcome.next);
      });
    }
  };

  const register = () => {
    if (!navigation.isFocused()) return;
    if (next) {
      navigation.push(next);
    } else if (kit.isMainToolRegistered && kit.selected.length === 0) {
      submit(async ({ signal }) => {
        const errorMessage = await whoseTool();
        if (!signal.aborted) showError(errorMessage);
      });
    } else {
      submit(async ({ signal, beginSending }) => {
        const outcome = await registerTools({ kit, picture, signal, beginSending });
        if (outcome && !signal.aborted) conclude(outcome);
      });
    }
  };

  return { isRegistered: next !== undefined, isRunning, canCancel, register, goBack };
}

/** The look-up of the pack only tells that the tool has an owner. It may well be the member. */
async function whoseTool(): Promise<TextKey | undefined> {
  const { productRegister, login } = mainStore.getState();
  const { baretool: bareToolNumber = "", sn: serialNumber = "" } =
    productRegister.registerProductInfo;
  const country = login.consumerInfo?.country ?? "";
  try {
    const numbers = { bareToolNumber, serialNumber, country };
    const { data } = await registrationApi.validBaretoolNumAndSerialNum(numbers);
    return data.data?.hasOwner ? ownerKey(data.data) : undefined;
  } catch (failure) {
    return errorKeyOf(failure);
  }
}
