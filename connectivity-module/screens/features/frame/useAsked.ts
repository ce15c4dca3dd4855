import { useState } from "react";

import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { canBeSet } from "#/connectivity-module/state/tool/selectors";

/**
 * A change that waits for the member's confirmation. It is dropped when the connection is lost, because the tool may
 * have other settings by the time it reconnects.
 */
export function useAsked<Asked>(tool: DeviceRecord) {
  const [asked, setAsked] = useState<Asked>();
  if (asked !== undefined && !canBeSet(tool)) setAsked(undefined);
  return [asked, setAsked] as const;
}
