import { useState } from "react";

import { useReply } from "../../../foundation/api/useReply";
import { isRewarded } from "../../../foundation/campaigns/rewardedSteps";
import { checkSerialNumber } from "../../../foundation/member/warranties";
import { useRouteParams } from "../../../foundation/navigation/useAppNavigation";
import { appActions } from "../../../foundation/store/actions";
import { useAppDispatch, useAppSelector } from "../../../foundation/store/hooks";
import type { TextKey } from "../../../foundation/text/I18n";
import { isByNumbers } from "./registrationKind";
import { bareToolLength } from "./serialNumbers";
import { loadFullService, loadTool, recogniseTool } from "./toolData";

/** Finds out what is being registered, and what the registration brings. */
export function useTool({ onRefused }: { onRefused: (errorMessage?: TextKey) => void }) {
  const params = useRouteParams<"register">();
  const { FSOrderID = "", activationHistoryId = "" } = params ?? {};
  const dispatch = useAppDispatch();
  const form = useAppSelector((state) => state.productRegister);
  const [order, setOrder] = useState({ FSOrderID, activationHistoryId });

  const { reply: result } = useReply({
    about: "tool",
    ask: (_tool, gone) => loadTool(gone),
    onReply: (loaded) => {
      if (loaded.step === "refused") onRefused(loaded.errorMessage);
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
  const { reply: hasCampaign = false } = useReply({
    about: isKnown ? number : undefined,
    ask: async (typed, outdated) => {
      if (isManualRegister) await recogniseTool(typed, outdated);
      return typed !== "" && !outdated.aborted && isRewarded("registration", typed);
    },
    // The tool can be registered without its picture and the promise of a reward.
    isSilent: true,
  });

  // For a first tool whose numbers were read, the product check has the answer already.
  const isAsked = isKnown && (typesSerialNumber || !params);
  const canHaveOrder = hasWholeNumber && checkSerialNumber({ serialNumber, isBattery });
  const numbers = canHaveOrder ? `${baretool} ${serialNumber}` : "";
  useReply({
    about: isAsked ? numbers : undefined,
    ask: async (asked, outdated) =>
      asked === "" ? undefined : loadFullService(baretool, serialNumber, outdated),
    onReply: (found, asked) => {
      if (found) setOrder(found);
      else if (!asked) dispatch(appActions.setBundledFS(false));
    },
  });

  return {
    isKnown,
    typesSerialNumber,
    lacksManufacturingDate: found?.lacksManufacturingDate ?? false,
    hasCampaign,
    order,
  };
}
