// The newer features of the language that the phone's engine supports. Typed arrays have none of them.

interface ReadonlyArray<T> {
  findLast<S extends T>(
    matches: (value: T, index: number, array: readonly T[]) => value is S,
  ): S | undefined;
  findLast(matches: (value: T, index: number, array: readonly T[]) => unknown): T | undefined;
  findLastIndex(matches: (value: T, index: number, array: readonly T[]) => unknown): number;
  toReversed(): T[];
  toSpliced(start: number, deleteCount: number, ...items: T[]): T[];
  with(index: number, value: T): T[];
}

interface Array<T> extends ReadonlyArray<T> {}
