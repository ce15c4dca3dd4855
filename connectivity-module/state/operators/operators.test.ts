import { from, map, type Observable, type OperatorFunction, Subject, timer } from "rxjs";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";

import { NotAuthorized } from "../../vocabulary/errors";
import type { ModuleAction } from "../rootState";
import { scanActions } from "../scan";
import { deviceActions } from "../tool/deviceActions";
import { isAuthorized } from "./isAuthorized";
import {
  bufferedActionsInTime,
  bufferedDebounceTime,
  collect2ActionsInTime,
  delayedHide,
  intervalRun,
  oneAtATime,
} from "./timing";

let begin: number;
beforeEach(() => {
  vi.useFakeTimers();
  begin = Date.now();
});
afterEach(() => void vi.useRealTimers());

type Timed<Value> = [at: number, value: Value];

/** The values that an operator emits for these inputs, each with its time. */
async function through<In, Out>(
  operator: OperatorFunction<In, Out>,
  ...values: Timed<In>[]
): Promise<Timed<Out>[]> {
  const out: Timed<Out>[] = [];
  const source$ = new Subject<In>();
  const end = source$.pipe(operator).subscribe((value) => out.push([Date.now() - begin, value]));
  for (const [at, value] of values) setTimeout(() => source$.next(value), at);
  await vi.advanceTimersByTimeAsync(60_000);
  end.unsubscribe();
  expect(vi.getTimerCount()).toBe(0);
  return out;
}

test("a poll waits from the end of one cycle to the next", async () => {
  const startedAt: number[] = [];
  const cycle = (): Observable<number> => {
    startedAt.push(Date.now() - begin);
    return timer(3000);
  };
  const poll = intervalRun(cycle, () => 5000).subscribe();
  await vi.advanceTimersByTimeAsync(17_000);
  poll.unsubscribe();
  await vi.advanceTimersByTimeAsync(17_000);
  expect(startedAt).toEqual([0, 8000, 16_000]);
});

test("what is asked for during other work is done once afterwards", async () => {
  const work = oneAtATime((asked: string) => timer(3000).pipe(map(() => asked)));
  expect(await through(work, [0, "a"], [1000, "b"], [2000, "c"], [9000, "d"])).toEqual([
    [3000, "a"],
    [6000, "c"],
    [12_000, "d"],
  ]);
});

test("values are gathered until it is quiet, and at the end", async () => {
  const gather = bufferedDebounceTime<string>(2000);
  expect(await through(gather, [0, "a"], [1500, "b"], [3000, "c"], [9000, "d"])).toEqual([
    [5000, ["a", "b", "c"]],
    [11_000, ["d"]],
  ]);
  const ended: string[][] = [];
  from(["a", "b"])
    .pipe(gather)
    .subscribe((list) => ended.push(list));
  expect(ended).toEqual([["a", "b"]]);
});

const [start, stop, restart] = [
  scanActions.startScan(),
  scanActions.stopScan(),
  scanActions.restartScan(),
];

test("a list of actions counts only with all its types", async () => {
  const gather = bufferedActionsInTime(1000, "SCAN_DEVICES_START", "SCAN_DEVICES_STOP");
  expect(
    await through<ModuleAction, unknown>(
      gather,
      [0, start],
      [500, restart],
      [5000, start],
      [5500, stop],
    ),
  ).toEqual([[6500, [start, stop]]]);
});

describe("a pair of actions", () => {
  test.each<[string, Timed<ModuleAction>[], number[]]>([
    [
      "in time",
      [
        [0, start],
        [1000, stop],
      ],
      [1000],
    ],
    [
      "too late",
      [
        [0, start],
        [1001, stop],
      ],
      [],
    ],
    [
      "with the newer first one",
      [
        [0, start],
        [500, start],
        [1200, stop],
      ],
      [1200],
    ],
    [
      "once",
      [
        [0, start],
        [100, stop],
        [200, stop],
      ],
      [100],
    ],
  ])("%s", async (_case, actions, pairedAt) => {
    const pair = collect2ActionsInTime(1000, "SCAN_DEVICES_START", "SCAN_DEVICES_STOP");
    const pairs = await through(pair, ...actions);
    expect(pairs).toEqual(pairedAt.map((at) => [at, [start, stop]]));
  });
});

test("what shows stays for a while, and until the last one hides it", async () => {
  const keep = delayedHide<string>(500, 0, (value) => value === "show");
  const values: Timed<string>[] = [
    [0, "show"],
    [100, "hide"],
    [2000, "show"],
    [2100, "show"],
    [3000, "hide"],
    [4000, "hide"],
  ];
  expect(await through(keep, ...values)).toEqual([
    [0, "show"],
    [500, "hide"],
    [2000, "show"],
    [2100, "show"],
    [4000, "hide"],
  ]);
});

describe("a request that waits to be let in", () => {
  const { appAuthorized, appAuthorizeFailed, cancelAuthorize, disconnectedFromDevice } =
    deviceActions;
  const tool = { id: "a" };
  const other = { id: "b" };
  const letIn = appAuthorized(tool)("LOW", 1);
  test.each<[string, ModuleAction[], unknown[]]>([
    [
      "goes on",
      [
        appAuthorized(other)("LOW", 1),
        appAuthorized(tool)("LOW", 2),
        disconnectedFromDevice(other)(),
        letIn,
      ],
      [letIn],
    ],
    ["is refused", [appAuthorizeFailed(tool)("", 1), letIn], []],
    ["is cancelled", [cancelAuthorize(tool)(1), letIn], []],
    ["loses its tool", [disconnectedFromDevice(tool)("AUTO"), letIn], []],
    [
      "gets too few rights",
      [appAuthorized(tool)("MEDIUM", 1), letIn],
      [new NotAuthorized("The tool grants MEDIUM")],
    ],
  ])("%s", (_case, actions, passed) => {
    const out: unknown[] = [];
    const tell = (value: unknown) => void out.push(value);
    from(actions).pipe(isAuthorized("a", 1)).subscribe({ next: tell, error: tell });
    expect(out).toEqual(passed);
  });
});
