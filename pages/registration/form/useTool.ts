import { useEffectEvent, useLayoutEffect, useState } from "react";

import { isRewarded } from "../../../foundation/campaigns/rewardedSteps";
import { checkSerialNumber } from "../../../foundation/member/warranties";
import { useRouteParams } from "../../../foundation/navigation/useAppNavigation";
import { appActions } from "../../../foundation/store/actions";
import { useAppDispatch, useAppSelector } from "../../../foundation/store/hooks";
import type { TextKey } from "../../../foundation/text/I18n";
import { bareToolLength } from "./serialNumbers";
import { loadFullService, loadTool, recogniseTool } from "./toolData";
import { useLookUp } from "./useLookUp";

/** Finds out what is being registered, and what the registration brings. */
export function useTool({ onRefused }: { onRefused: (errorMessage?: TextKey) => void }) {
  const { FSOrderID = "", activationHistoryId = "" } = useRouteParams<"register">() ?? {};
  const dispatch = useAppDispatch();
  const form = useAppSelector((state) => state.productRegister);
  const [isKnown, setIsKnown] = useState(false);
  const [hasCampaign, setHasCampaign] = useState(false);
  const [order, setOrder] = useState({ FSOrderID, activationHistoryId });

  const hear = useEffectEvent((result: Awaited<ReturnType<typeof loadTool>>) => {
    if (result === "found") setIsKnown(true);
    else onRefused(result.errorMessage);
  });
  // Before the first frame, which would show the tool of an earlier registration.
  useLayoutEffect(() => {
    const visit = new AbortController();
    void loadTool(visit.signal).then((result) => {
      if (!visit.signal.aborted) hear(result);
    });
    return () => visit.abort();
  }, []);

  const { isManualRegister, isMutiRegister, isBattery } = form;
  const { baretool = "", sn: serialNumber = "" } = form.registerProductInfo;
  const hasWholeNumber = baretool.length === bareToolLength;

  const number = hasWholeNumber || !isManualRegister ? baretool : "";
  useLookUp(isKnown ? number : undefined, async (outdated) => {
    try {
      if (isManualRegister) await recogniseTool(number, outdated);
      if (!number || outdated.aborted) return;
      const rewarded = await isRewarded("registration", number);
      if (!outdated.aborted) setHasCampaign(rewarded);
    } catch {
      // The tool can be registered without its picture and the promise of a reward.
    }
  });

  // The product check has asked already for a first tool that was scanned.
  const isAsked = isKnown && (isManualRegister || isMutiRegister);
  const canHaveOrder = hasWholeNumber && checkSerialNumber({ serialNumber, isBattery });
  const numbers = canHaveOrder ? `${baretool} ${serialNumber}` : "";
  useLookUp(isAsked ? numbers : undefined, async (outdated) => {
    const found = numbers && (await loadFullService(baretool, serialNumber, outdated));
    if (found) setOrder(found);
    else if (!numbers) dispatch(appActions.setBundledFS(false));
  });

  return { isKnown, hasCampaign, order };
}
