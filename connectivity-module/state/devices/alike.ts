import type { DeviceRecord } from "../tool/record";

type Tools = readonly DeviceRecord[];

/** Compares two lists of tools by all their fields but these. */
export function alikeBut(...passing: readonly (keyof DeviceRecord)[]) {
  const isPassing = new Set<string>(passing);
  const areAlike = (tool: DeviceRecord, other?: DeviceRecord): boolean =>
    tool === other ||
    (other !== undefined &&
      [tool, other].every((each) =>
        (Object.keys(each) as (keyof DeviceRecord)[]).every(
          (name) => tool[name] === other[name] || isPassing.has(name),
        ),
      ));
  return (tools: Tools, others: Tools): boolean =>
    tools.length === others.length && tools.every((tool, at) => areAlike(tool, others[at]));
}

/**
 * For pages that list tools, as the second argument of `useModuleSelector`: a scan changes every record many times a
 * second, and nothing of that is to be seen there.
 */
export const lookAlike = alikeBut("rssi", "lastScannedDate", "updatedDate");
