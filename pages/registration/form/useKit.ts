import { useState } from "react";

import { registrationApi } from "../../../foundation/api/registration";
import { useAppSelector } from "../../../foundation/store/hooks";
import type { KitComponent } from "../../../foundation/store/records";
import { kitComponent } from "../codes/records";
import { type Kit, noKit } from "./registrationItems";
import { bareToolLength, productKind, serialNumbers } from "./serialNumbers";
import { useLookUp } from "./useLookUp";

/** Looks up what was sold in one pack with the tool, as soon as both its numbers are complete. */
export function useKit({ isToolKnown }: { isToolKnown: boolean }) {
  const form = useAppSelector((state) => state.productRegister);
  const [{ kit, tool }, setAnswer] = useState({ kit: noKit, tool: "" });
  const [isLoading, setIsLoading] = useState(false);

  const { baretool = "", sn = "" } = form.registerProductInfo;
  const isComplete =
    form.isEnableKitRegistration &&
    baretool.length === bareToolLength &&
    sn.length === serialNumbers[productKind(form)].longest;

  const numbers = isComplete ? `${baretool} ${sn}` : "";
  const askAgain = useLookUp(isToolKnown ? numbers : undefined, async (outdated) => {
    const before = tool === numbers ? kit : noKit;
    setAnswer({ kit: before, tool: numbers });
    setIsLoading(isComplete);
    if (!isComplete) return;
    const found = await kitOf(baretool, sn, before);
    if (outdated.aborted) return;
    setAnswer({ kit: found, tool: numbers });
    setIsLoading(false);
  });

  const select = (isSelected: boolean, component: KitComponent) => {
    const others = kit.selected.filter((other) => !isSame(other, component));
    setAnswer({ kit: { ...kit, selected: isSelected ? [...others, component] : others }, tool });
  };

  return { kit, isLoading, select, askAgain };
}

const isSame = (one: KitComponent, other: KitComponent) =>
  one.baretool === other.baretool && one.sn === other.sn;

/** `before` is what an earlier answer said and the member has left out since. */
async function kitOf(baretool: string, sn: string, before: Kit): Promise<Kit> {
  const isLeftOut = (component: KitComponent) =>
    before.components.some((other) => isSame(other, component)) &&
    !before.selected.some((other) => isSame(other, component));
  try {
    const found = (await registrationApi.getKitProductInfo(baretool, sn)).data.data;
    const components = (found?.productsInKit ?? []).map(kitComponent);
    return {
      components,
      selected: components.filter((part) => !part.alreadyRegistered && !isLeftOut(part)),
      isMainToolRegistered: found?.alreadyRegistered ?? false,
    };
  } catch {
    // The tool can be registered without its components.
    return before;
  }
}
