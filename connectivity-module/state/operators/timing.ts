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
import { type ActionOfType, ofType } from "./ofType";

type Type = ModuleAction["type"];

/**
 * Repeats `cycle`, with a pause after each run. A failure ends the repetition, so a cycle that should go on has to
 * catch its own failures.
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

/** Emits one value per turn of the event loop, so that heavy work on the values doesn't block the screen. */
export const onePerTick = <Value>(
  values: Iterable<Value>,
  scheduler: SchedulerLike,
): Observable<Value> =>
  from(values).pipe(concatMap((value) => timer(0, scheduler).pipe(map(() => value))));

/** Runs one request at a time. Of those that arrive meanwhile, only the newest runs afterwards. */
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

/** Collects values until none has arrived for `quietMs`, then emits them as a list. */
export const bufferedDebounceTime = <Value>(quietMs: number): OperatorFunction<Value, Value[]> =>
  connect((value$) => value$.pipe(buffer(value$.pipe(debounceTime(quietMs)))));

/** The same for actions of these types. Drops a list in which one of the types is missing. */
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

/** Pairs each `second` action with the latest `first` one before it, if that is at most `longestMs` old. */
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

/** Delays a hide until the content was visible for `leastMs`, and drops it while another show is still open. */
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

/** For flows with side effects only: runs `work` with each value and emits nothing. */
export const fireAndForget =
  <Value>(work: (value: Value) => void): OperatorFunction<Value, never> =>
  (value$) =>
    value$.pipe(tap(work), ignoreElements());
