import { vi } from "vitest";

/** Advances the fake clock until `work` has ended. */
export async function during<Result>(work: Promise<Result>): Promise<Result> {
  let isOver = false;
  const end = () => (isOver = true);
  work.then(end, end);
  while (!isOver) await vi.advanceTimersByTimeAsync(10);
  return work;
}
