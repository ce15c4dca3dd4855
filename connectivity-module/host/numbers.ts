import { dash } from "#/common/text/dash";

/** Formats a number by the phone's locale. For 0, `NaN` and missing values it returns the number 0. */
export const formatNumber = (value: number | null | undefined): string | 0 =>
  value ? value.toLocaleString() : 0;

export const padZero = (value: number | string, width = 2): string =>
  String(value).padStart(width, "0");

/** "HH:MM:SS", where the hours can exceed 24. A dash if `seconds` isn't a number. */
export function secondsToHmsFormat(seconds: number | string): string {
  const whole = Math.floor(Number(seconds));
  if (Number.isNaN(whole)) return dash;
  return [Math.floor(whole / 3600), Math.floor(whole / 60) % 60, whole % 60]
    .map((part) => padZero(part))
    .join(":");
}

/** What a picker offers from `min` on and below `max`; with a suffix as texts. */
export function numberOptionsGenerator(min: number, max: number, step: number): number[];
export function numberOptionsGenerator(
  min: number,
  max: number,
  step: number,
  suffix: string,
): string[];
export function numberOptionsGenerator(min: number, max: number, step: number, suffix?: string) {
  const values: number[] = [];
  for (let value = min; value < max; value += step) values.push(value);
  return suffix === undefined ? values : values.map((value) => `${value}${suffix}`);
}

/** Preset speeds at equal distances from `min` to `max`; all but the first are rounded. */
export const getRPMDefaultValues = (
  count: number,
  min: number,
  max: number,
  roundTo: number,
): number[] =>
  Array.from({ length: Math.max(1, count) }, (_none, at) =>
    at === 0 ? min : Math.round((min + (at * (max - min)) / (count - 1)) / roundTo) * roundTo,
  );

/** One record for each value of `key`, with the sum of a field over all that share it. */
export function groupByAndSum<Item extends object>(
  items: readonly Item[],
  key: keyof Item,
  sum: keyof { [Field in keyof Item as Item[Field] extends number ? Field : never]: unknown },
): Item[] {
  const groups = new Map<unknown, Item>();
  for (const item of items) {
    const group = groups.get(item[key]);
    const total = Number(group?.[sum as keyof Item] ?? 0) + Number(item[sum as keyof Item]);
    groups.set(item[key], { ...(group ?? item), [sum]: total });
  }
  return [...groups.values()];
}

/** Rotates the list by one place. This changes the list itself. */
export function arrayRotate<Item>(list: Item[], toFront: boolean): Item[] {
  if (toFront) list.unshift(...list.splice(-1));
  else list.push(...list.splice(0, 1));
  return list;
}
