import { filter, type Observable, scan } from "rxjs";

const withinMs = 5000;

const areQuick = (times: readonly number[]): boolean => {
  const [first, , , , fifth] = times;
  return first !== undefined && fifth !== undefined && fifth - first <= withinMs;
};

/** Tells each time that five taps have come within five seconds. The next time needs five new ones. */
export const fiveQuickTaps = (now: () => number) => (tap$: Observable<unknown>) =>
  tap$.pipe(
    scan<unknown, readonly number[]>(
      (times) => [...(areQuick(times) ? [] : times), now()].slice(-5),
      [],
    ),
    filter(areQuick),
  );
