import { useEffect, useRef } from "react";

import { showWheelPicker } from "#/common/overlays/wheelPicker";
import { tc } from "#/connectivity-module/host/texts";
import { positionOf } from "#/connectivity-module/state/tool/choices";

interface Wheel {
  /** The name of the setting. */
  title: string;
  /** What can be chosen, in the order of the wheel. */
  values: readonly number[];
  textOf: (value: number) => string;
  chosen: number;
  onChoose: (value: number) => void;
}

/** Lets the member choose a number with a wheel, which closes when the setting can no longer be changed. */
export function useWheel(isEnabled: boolean): (wheel: Wheel) => void {
  const close = useRef<() => void>(undefined);
  useEffect(() => (isEnabled ? () => close.current?.() : undefined), [isEnabled]);
  return ({ title, values, textOf, chosen, onChoose }) => {
    let isChosen = false;
    close.current = showWheelPicker({
      title,
      hidesTitle: true,
      confirmText: tc("modal.save"),
      cancelText: tc("modal.cancel"),
      columns: [values.map(textOf)],
      chosen: [positionOf(chosen, values)],
      onConfirm: ([position = 0]) => {
        const value = values[position];
        // While the wheel slides out, the second of two quick presses still reaches it.
        if (isChosen || value === undefined) return;
        isChosen = true;
        onChoose(value);
      },
    });
  };
}
