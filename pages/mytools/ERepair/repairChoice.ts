import type { ConsumerTool } from "#/foundation/api/myTools";

/** The most tools that one request takes. */
export const repairLimit = 3;

/** The choice after a press on a tool. Undefined when no further one can be picked. */
export function afterPress(picked: readonly number[], id: number): readonly number[] | undefined {
  if (picked.includes(id)) return picked.filter((other) => other !== id);
  return picked.length < repairLimit ? [...picked, id] : undefined;
}

/** Whichever of warranty and full service ends later. Unknown without the warranty's own end. */
export const coveredUntil = ({ fsExpireDate, extendExpireDate }: ConsumerTool) =>
  fsExpireDate && extendExpireDate ? Math.max(fsExpireDate, extendExpireDate) : extendExpireDate;
