/** One measured value. */
export interface Figure {
  name: string;
  value: number;
  unit: string;
  /** The value should stay below this. */
  goal?: number;
}

function timeOf(work: () => unknown, calls: number): number {
  const start = performance.now();
  for (let call = 0; call < calls; call++) work();
  return performance.now() - start;
}

/** How many times as long `work` takes as `basis`. They alternate quickly, so that a busy machine slows down both. */
export const timesAsLong = (work: () => unknown, basis: () => unknown): number =>
  median(Array.from({ length: 101 }, () => timeOf(work, 1000) / timeOf(basis, 1000)));

export const median = (values: readonly number[]): number =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;
