import type { Ranges } from "../vocabulary/tools";

type Limits = Omit<Ranges<number>, "default">;
type FieldRanges = Partial<Limits & { default: number }>;

export const oneOf = (...values: number[]): Limits => ({
  min: Math.min(...values),
  max: Math.max(...values),
  values,
});

export const stepped = (min: number, max: number, step: number): Limits => ({ min, max, step });

/**
 * For a setting whose value is a record. Turns the ranges of each field into one record per limit: all minimums, all
 * maximums and so on.
 */
export function byField(
  fields: Readonly<Record<string, FieldRanges>>,
): Ranges<Record<string, number>> {
  const each = <Part extends keyof FieldRanges>(part: Part) => {
    const found: Record<string, NonNullable<FieldRanges[Part]>> = {};
    for (const [field, ranges] of Object.entries(fields)) {
      const value = ranges[part];
      if (value !== undefined) found[field] = value;
    }
    return found;
  };
  return {
    min: each("min"),
    max: each("max"),
    step: each("step"),
    values: each("values"),
    default: each("default"),
  };
}
