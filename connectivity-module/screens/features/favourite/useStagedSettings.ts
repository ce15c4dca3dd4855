import { useState } from "react";
import { shallowEqual } from "react-redux";

import type { BluetoothValues } from "#/connectivity-module/state/tool/capabilities";
import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";

/** Those of the settings that are other ones elsewhere. */
const unlike = (settings: BluetoothValues, others: BluetoothValues): BluetoothValues =>
  Object.fromEntries(
    Object.entries(settings).filter(([name, value]) => value !== others[name as CapabilityName]),
  );

/**
 * `useStaged` for settings that are applied together but held apart: what the tool reports of one leaves the others as the
 * member has chosen them.
 */
export function useStagedSettings(held: BluetoothValues) {
  const [staged, setStaged] = useState({ held, settings: held });
  if (!shallowEqual(staged.held, held))
    setStaged({ held, settings: { ...staged.settings, ...unlike(held, staged.held) } });

  const choose = (chosen: BluetoothValues) =>
    setStaged((last) => ({ ...last, settings: { ...last.settings, ...chosen } }));
  return { settings: staged.settings, changes: unlike(staged.settings, held), choose };
}
