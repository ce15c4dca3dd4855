import { Toast } from "#/common/overlays/toast";
import { registrationApi } from "#/foundation/api/registration";
import { useReply } from "#/foundation/api/useReply";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { useLeadOn } from "#/foundation/navigation/useLeadOn";
import { useAppSelector } from "#/foundation/store/hooks";
import { mainStore } from "#/foundation/store/mainStore";
import { I18n, type TextKey } from "#/foundation/text/I18n";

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
  /** Then the form only leads on to the invoice: nobody sees it again but on the way back from there. */
  const isRegistered = useAppSelector(
    (state) => state.productRegister.fromUploadInvoiceBackToRegister,
  );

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
      leadOn(() => {
        outcome.enter();
        if (outcome.hasLostInvoice) Toast.info(I18n.t("uploadInvoice.upload_failed"));
        navigation.push(outcome.next);
      });
    }
  };

  const { send } = useReply({
    ask: async (): Promise<Outcome> =>
      kit.isMainToolRegistered && kit.selected.length === 0
        ? { step: "refused", errorMessage: await whoseTool() }
        : registerTools({ kit, picture }),
    onReply: conclude,
    holdsEverything: true,
  });

  const register = () => {
    if (!navigation.isFocused()) return;
    if (isRegistered) navigation.push("uploadInvoice");
    else send();
  };

  return { isRegistered, register };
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
