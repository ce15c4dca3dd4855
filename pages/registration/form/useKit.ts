import { useState } from "react";

import { unlessRefused } from "#/foundation/api/http";
import { type KitContents, registrationApi } from "#/foundation/api/registration";
import { useReply } from "#/foundation/api/useReply";
import { useTimeLimit } from "#/foundation/api/useTimeLimit";
import { useAppSelector } from "#/foundation/store/hooks";
import type { KitComponent } from "#/foundation/store/records";

import { kitComponent } from "../codes/records";
import { type Kit, noKit } from "./registrationItems";
import { bareToolLength, productKind, serialNumbers } from "./serialNumbers";

/** Looks up what was sold in one pack with the tool, as soon as both its numbers are complete. */
export function useKit({ isToolKnown }: { isToolKnown: boolean }) {
  const form = useAppSelector((state) => state.productRegister);
  const [answer, setAnswer] = useState({ kit: noKit, tool: "" });

  const { baretool = "", sn = "" } = form.registerProductInfo;
  const isComplete =
    form.isEnableKitRegistration &&
    baretool.length === bareToolLength &&
    sn.length === serialNumbers[productKind(form)].longest;

  const numbers = isComplete ? `${baretool} ${sn}` : "";
  const kit = answer.tool === numbers ? answer.kit : noKit;
  const { isWaiting, askAgain } = useReply({
    about: isToolKnown ? numbers : undefined,
    ask: async (asked) => {
      if (!asked) return null;
      const reply = await unlessRefused(registrationApi.getKitProductInfo(baretool, sn));
      return reply?.data.data ?? null;
    },
    onReply: (found) => setAnswer({ kit: kitOf(found, kit), tool: numbers }),
    // The tool can be registered alone.
    isSilent: true,
  });

  const select = (isSelected: boolean, component: KitComponent) => {
    const others = kit.selected.filter((other) => !isSame(other, component));
    const selected = isSelected ? [...others, component] : others;
    setAnswer({ kit: { ...kit, selected }, tool: numbers });
  };

  return { kit, isLoading: useTimeLimit(isWaiting), select, askAgain };
}

const isSame = (one: KitComponent, other: KitComponent) =>
  one.baretool === other.baretool && one.sn === other.sn;

/** `before` is what an earlier answer said and the member has left out since. */
function kitOf(found: KitContents | null, before: Kit): Kit {
  const isLeftOut = (component: KitComponent) =>
    before.components.some((other) => isSame(other, component)) &&
    !before.selected.some((other) => isSame(other, component));
  const components = (found?.productsInKit ?? []).map(kitComponent);
  return {
    components,
    selected: components.filter((part) => !part.alreadyRegistered && !isLeftOut(part)),
    isMainToolRegistered: found?.alreadyRegistered ?? false,
  };
}
