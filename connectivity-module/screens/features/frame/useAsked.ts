import { useState } from "react";

import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { canBeSet } from "#/connectivity-module/state/tool/selectors";

/**
 * What the member is asked before the tool hears of it. The question goes with the link: by the time that the tool is back,
 * it may be set otherwise.
 */
export function useAsked<Asked>(tool: DeviceRecord) {
  const [asked, setAsked] = useState<Asked>();
  if (asked !== undefined && !canBeSet(tool)) setAsked(undefined);
  return [asked, setAsked] as const;
}
