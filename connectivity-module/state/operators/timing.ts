import {
  buffer,
  concatMap,
  connect,
  debounceTime,
  defer,
  EMPTY,
  exhaustMap,
  filter,
  from,
  ignoreElements,
  map,
  mergeMap,
  type MonoTypeOperatorFunction,
  type Observable,
  of,
  type OperatorFunction,
  repeat,
  type SchedulerLike,
  tap,
  timer,
} from "rxjs";

import type { ModuleAction } from "../rootState";
import type { ActionOfType } from "./actionStream";
import { ofType } from "./ofType";

type Type = ModuleAction["type"];

/**
 * Does something again and again, with a pause after each time. Its failure ends it all: what is to go on catches its
 * failures itself.
 */
export const intervalRun = <Value>(
  cycle: () => Observable<Value>,
  pauseMs: number | (() => number),
): Observable<Value> =>
  defer(() => {
    let pause = 0;
    return defer(() => {
      pause = typeof pauseMs === "number" ? pauseMs : pauseMs();
      return cycle();
    }).pipe(repeat({ delay: () => timer(pause) }));
  });

/** One value in each turn of the event loop, so that heavy work with them never keeps the screen waiting. */
export const onePerTick = <Value>(
  values: Iterable<Value>,
  scheduler: SchedulerLike,
): Observable<Value> =>
  from(values).pipe(concatMap((value) => timer(0, scheduler).pipe(map(() => value))));

/** Does one thing at a time. Of all that is asked for meanwhile only the newest is done afterwards. */
export const oneAtATime =
  <Asked, Result>(work: (asked: Asked) => Observable<Result>): OperatorFunction<Asked, Result> =>
  (asked$) =>
    defer(() => {
      let newest: Asked;
      let isWaiting = false;
      return asked$.pipe(
        tap((asked) => {
          newest = asked;
          isWaiting = true;
        }),
        exhaustMap(() =>
          defer(() => {
            isWaiting = false;
            return work(newest);
          }).pipe(repeat({ delay: () => (isWaiting ? of(true) : EMPTY) })),
        ),
      );
    });

/** Gathers values until none has come for a while. */
export const bufferedDebounceTime = <Value>(quietMs: number): OperatorFunction<Value, Value[]> =>
  connect((value$) => value$.pipe(buffer(value$.pipe(debounceTime(quietMs)))));

/** Gathers actions of these types likewise, and drops a list in which one of the types is missing. */
export const bufferedActionsInTime =
  <Name extends Type>(
    quietMs: number,
    ...types: [Name, ...Name[]]
  ): OperatorFunction<ModuleAction, ActionOfType<Name>[]> =>
  (action$) =>
    action$.pipe(
      ofType(...types),
      bufferedDebounceTime(quietMs),
      filter((list) => types.every((wanted) => list.some(({ type }) => type === wanted))),
    );

/** Pairs the newest first action with the second one that follows it, unless that comes too late. */
export const collect2ActionsInTime =
  <First extends Type, Second extends Type>(
    longestMs: number,
    first: First,
    second: Second,
  ): OperatorFunction<ModuleAction, [ActionOfType<First>, ActionOfType<Second>]> =>
  (action$) =>
    defer(() => {
      let pending: { action: ActionOfType<First>; at: number } | undefined;
      return action$.pipe(
        mergeMap((action) => {
          if (action.type === first)
            pending = { action: action as ActionOfType<First>, at: Date.now() };
          if (action.type !== second) return EMPTY;
          const begun = pending;
          pending = undefined;
          return begun && Date.now() - begun.at <= longestMs
            ? of<[ActionOfType<First>, ActionOfType<Second>]>([
                begun.action,
                action as ActionOfType<Second>,
              ])
            : EMPTY;
        }),
      );
    });

/** Keeps something on show for a while, and until all who showed it have hidden it. */
export const delayedHide =
  <Value>(
    leastMs: number,
    extraMs: number,
    shows: (value: Value) => boolean,
  ): MonoTypeOperatorFunction<Value> =>
  (value$) =>
    defer(() => {
      let previousAt = 0;
      let showing = 0;
      return value$.pipe(
        mergeMap((value) => {
          const since = Date.now() - previousAt;
          previousAt += since;
          if (shows(value)) {
            showing++;
            return of(value);
          }
          const waitMs = Math.max(0, leastMs - since) + extraMs;
          return (waitMs ? timer(waitMs) : of(0)).pipe(
            mergeMap(() => (--showing === 0 ? of(value) : EMPTY)),
          );
        }),
      );
    });

/** For flows that only look on: does something with each value and sends nothing. */
export const fireAndForget =
  <Value>(work: (value: Value) => void): OperatorFunction<Value, never> =>
  (value$) =>
    value$.pipe(tap(work), ignoreElements());
