import { equalExcept } from "../devices/equalExcept";
import type { ConnectivityState } from "../rootState";
import type { DeviceRecord } from "../tool/record";

type Tools = ConnectivityState["devices"];
/** The contents of a tool's own record. */
interface ToolPart {
  readonly devices: readonly [DeviceRecord];
}

const keyStart = "connectivity.tool.";
export const isToolKey = (key: string): boolean => key.startsWith(keyStart);

/**
 * These fields change all the time during a scan, so they alone are not worth a write. Only `updatedDate` still matters
 * after a restart: it is saved with the tool's next change, and when the app goes to the background.
 */
const areAlike = equalExcept("rssi", "lastScannedDate", "_status", "updatedDate");

/** Picks the member's own tools for their records. A tool without a change worth saving stays the same object. */
export function pickKnownTools(): (
  tools: Tools,
  isLeaving: boolean,
) => Readonly<Record<string, ToolPart>> {
  let last: Tools = [];
  let seen = new Map<string, { tool: DeviceRecord; key: string; part: ToolPart }>();
  let picked: Readonly<Record<string, ToolPart>> = {};
  return (tools, isLeaving) => {
    if (tools === last && !isLeaving) return picked;
    last = tools;
    const before = seen;
    seen = new Map();
    let isSame = true;
    for (const tool of tools) {
      if (!tool.lastSeenDate) continue;
      const known = before.get(tool.id);
      const isAsSaved =
        known !== undefined &&
        areAlike(tool, known.tool) &&
        !(isLeaving && tool.updatedDate !== known.part.devices[0].updatedDate);
      isSame &&= isAsSaved;
      seen.set(tool.id, {
        tool,
        key: known?.key ?? keyStart + tool.id,
        part: isAsSaved ? known.part : { devices: [tool] },
      });
    }
    if (!isSame || seen.size !== before.size)
      picked = Object.fromEntries([...seen.values()].map(({ key, part }) => [key, part]));
    return picked;
  };
}
