import { filter, type Observable, scan } from "rxjs";

const withinMs = 5000;

const areQuick = (times: readonly number[]): boolean => {
  const [first, , , , fifth] = times;
  return first !== undefined && fifth !== undefined && fifth - first <= withinMs;
};

/** Emits after five taps within five seconds. The next time takes five new taps. */
export const fiveQuickTaps = (now: () => number) => (tap$: Observable<unknown>) =>
  tap$.pipe(
    scan<unknown, readonly number[]>(
      (times) => [...(areQuick(times) ? [] : times), now()].slice(-5),
      [],
    ),
    filter(areQuick),
  );
