import { useState } from "react";

import { productApi } from "../../../foundation/api/product";
import { useAppSelector } from "../../../foundation/store/hooks";
import type { KitComponent } from "../../../foundation/store/records";
import { kitComponent } from "../codes/records";
import { type Kit, noKit } from "./registrationItems";
import { bareToolLength, productKind, serialNumbers } from "./serialNumbers";
import { useLookUp } from "./useLookUp";

/** Looks up what was sold in one pack with the tool, as soon as both its numbers are complete. */
export function useKit({ isToolKnown }: { isToolKnown: boolean }) {
  const form = useAppSelector((state) => state.productRegister);
  const [kit, setKit] = useState<Kit>(noKit);
  const [isLoading, setIsLoading] = useState(false);

  const { baretool = "", sn = "" } = form.registerProductInfo;
  const isComplete =
    form.isEnableKitRegistration &&
    baretool.length === bareToolLength &&
    sn.length === serialNumbers[productKind(form)].longest;

  const numbers = isComplete ? `${baretool} ${sn}` : "";
  const askAgain = useLookUp(isToolKnown ? numbers : undefined, async (outdated) => {
    setKit(noKit);
    setIsLoading(isComplete);
    if (!isComplete) return;
    const found = await kitOf(baretool, sn);
    if (outdated.aborted) return;
    setKit(found);
    setIsLoading(false);
  });

  const select = (isSelected: boolean, component: KitComponent) => {
    const others = kit.selected.filter(
      (other) => other.baretool !== component.baretool || other.sn !== component.sn,
    );
    setKit({ ...kit, selected: isSelected ? [...others, component] : others });
  };

  return { kit, isLoading, select, askAgain };
}

async function kitOf(baretool: string, sn: string): Promise<Kit> {
  try {
    const found = (await productApi.getKitProductInfo(baretool, sn)).data.data;
    const components = (found?.productsInKit ?? []).map(kitComponent);
    return {
      components,
      selected: components.filter(({ alreadyRegistered }) => !alreadyRegistered),
      isMainToolRegistered: found?.alreadyRegistered ?? false,
    };
  } catch {
    // The tool can be registered without its components.
    return noKit;
  }
}
