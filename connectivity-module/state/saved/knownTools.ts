import type { ConnectivityState } from "../rootState";
import type { DeviceRecord } from "../tool/record";

type Tools = ConnectivityState["devices"];

/** Void after a restart. A scan changes them many times a second. */
const passing: ReadonlySet<string> = new Set<keyof DeviceRecord>([
  "rssi",
  "lastScannedDate",
  "_status",
]);

const differsFrom = (tool: DeviceRecord, other: DeviceRecord) => (name: string) =>
  tool[name as keyof DeviceRecord] !== other[name as keyof DeviceRecord] && !passing.has(name);

const areAlike = (tool: DeviceRecord, other?: DeviceRecord): boolean =>
  tool === other ||
  (other !== undefined &&
    !Object.keys(tool).some(differsFrom(tool, other)) &&
    !Object.keys(other).some(differsFrom(tool, other)));

/** Picks the member's own tools, as the same list as before while nothing has changed that is worth saving. */
export function pickKnownTools(): (tools: Tools) => Tools {
  let last: { tools: Tools; known: Tools; picked: Tools } = { tools: [], known: [], picked: [] };
  return (tools) => {
    if (tools === last.tools) return last.picked;
    const known = tools.filter(({ lastSeenDate }) => lastSeenDate);
    const isSame =
      known.length === last.known.length &&
      known.every((tool, at) => areAlike(tool, last.known[at]));
    last = { tools, known, picked: isSame ? last.picked : known };
    return last.picked;
  };
}
