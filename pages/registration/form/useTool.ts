import { useReply } from "#/foundation/api/useReply";
import { isRewarded } from "#/foundation/campaigns/rewardedSteps";
import { checkSerialNumber } from "#/foundation/member/warranties";
import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { useLeadOn } from "#/foundation/navigation/useLeadOn";
import { run } from "#/foundation/registration/run";
import { useAppSelector } from "#/foundation/store/hooks";
import type { TextKey } from "#/foundation/text/I18n";

import { isByNumbers } from "./registrationKind";
import { bareToolLength } from "./serialNumbers";
import { loadFullService, loadTool, recogniseTool } from "./toolData";

/** Finds out what is being registered, and what the registration brings. */
export function useTool({ onRefused }: { onRefused: (errorMessage?: TextKey) => void }) {
  const params = useRouteParams<"register">();
  const leadOn = useLeadOn();
  const form = useAppSelector((state) => state.productRegister);

  const { reply: result } = useReply({
    about: "tool",
    ask: loadTool,
    onReply: (loaded) => {
      if (loaded.step === "refused") leadOn(() => onRefused(loaded.errorMessage));
      else if (loaded.checked) run.checked(loaded.checked);
    },
  });
  const found = result?.step === "found" ? result : undefined;
  const isKnown = found !== undefined;
  /** A code says it all without its number. */
  const typesSerialNumber = isByNumbers(form) && (found?.lacksSerialNumber ?? false);

  const { isManualRegister, isBattery } = form;
  const { baretool = "", sn: serialNumber = "" } = form.registerProductInfo;
  const hasWholeNumber = baretool.length === bareToolLength;

  const number = hasWholeNumber || !isManualRegister ? baretool : "";
  useReply({
    about: isKnown && isManualRegister && hasWholeNumber ? baretool : undefined,
    ask: recogniseTool,
    // The tool can be registered by its numbers alone.
    isSilent: true,
  });
  const campaign = useReply({
    about: isKnown ? number : undefined,
    ask: async (rewarded) => rewarded !== "" && isRewarded("registration", rewarded),
    // The tool can be registered without the promise of a reward.
    isSilent: true,
  });

  const canHaveOrder = hasWholeNumber && checkSerialNumber({ serialNumber, isBattery });
  const { reply: order } = useReply({
    about: isKnown ? (canHaveOrder ? `${baretool} ${serialNumber}` : "") : undefined,
    ask: async (asked, signal) => {
      // For a first tool whose numbers were read, the product check has the answer already.
      if (params && !typesSerialNumber) return params;
      return loadFullService(asked ? baretool : "", serialNumber, signal);
    },
    // The tool can be registered without full service.
    isSilent: true,
  });
  const { FSOrderID = "", activationHistoryId = "" } = order ?? {};

  return {
    isKnown,
    typesSerialNumber,
    lacksManufacturingDate: found?.lacksManufacturingDate ?? false,
    campaign,
    order: { FSOrderID, activationHistoryId },
  };
}
