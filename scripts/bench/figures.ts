/** One measured value. */
export interface Figure {
  name: string;
  value: number;
  unit: string;
  /** What it should stay below. */
  goal?: number;
}

export function median(values: number[]): number {
  const sorted = values.toSorted((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN;
}
