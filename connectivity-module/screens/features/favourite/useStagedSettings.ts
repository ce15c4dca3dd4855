import { useState } from "react";
import { shallowEqual } from "react-redux";

import type { BluetoothValues } from "#/connectivity-module/state/tool/capabilities";
import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";

/** The settings whose values differ from those in `others`. */
const unlike = (settings: BluetoothValues, others: BluetoothValues): BluetoothValues =>
  Object.fromEntries(
    Object.entries(settings).filter(([name, value]) => value !== others[name as CapabilityName]),
  );

/**
 * `useStaged` for several settings that are applied together. When the tool reports a new value for one of them, the
 * member's choices for the others stay.
 */
export function useStagedSettings(held: BluetoothValues) {
  const [staged, setStaged] = useState({ held, settings: held });
  if (!shallowEqual(staged.held, held))
    setStaged({ held, settings: { ...staged.settings, ...unlike(held, staged.held) } });

  const choose = (chosen: BluetoothValues) =>
    setStaged((last) => ({ ...last, settings: { ...last.settings, ...chosen } }));
  return { settings: staged.settings, changes: unlike(staged.settings, held), choose };
}
