import type { DeviceRecord } from "../tool/record";

/** Compares two states of a tool, ignoring these fields. */
export function equalExcept(...passing: readonly (keyof DeviceRecord)[]) {
  const isPassing = new Set<string>(passing);
  return (tool: DeviceRecord, other?: DeviceRecord): boolean =>
    tool === other ||
    (other !== undefined &&
      [tool, other].every((each) =>
        (Object.keys(each) as (keyof DeviceRecord)[]).every(
          (name) => tool[name] === other[name] || isPassing.has(name),
        ),
      ));
}
