import { alikeBut } from "../devices/alike";
import type { ConnectivityState } from "../rootState";

type Tools = ConnectivityState["devices"];

/** What is left out is void after a restart, and a scan changes it many times a second. */
const areAlike = alikeBut("rssi", "lastScannedDate", "_status");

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
