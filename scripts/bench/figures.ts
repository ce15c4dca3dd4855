/** One measured value. */
export interface Figure {
  name: string;
  value: number;
  unit: string;
  /** The value should stay below this. */
  goal?: number;
}

/** Calls of `work` per second, in the best of several rounds: the others were disturbed. */
export function rate(work: () => unknown, calls = 50_000): number {
  const rounds = Array.from({ length: 7 }, () => {
    const start = performance.now();
    for (let call = 0; call < calls; call++) work();
    return (calls * 1000) / (performance.now() - start);
  });
  return Math.max(...rounds);
}
