import { type Observable, Subject, type Subscription } from "rxjs";
import { expect, test } from "vitest";

import type { ModuleAction } from "../rootState";
import { scanActions } from "../scan";
import { ActionStream } from "./actionStream";
import { ofType } from "./ofType";

test("flows hear an action in the order in which they came, whether or not they name its type", () => {
  const source$ = new Subject<ModuleAction>();
  const action$ = new ActionStream(source$);
  const start$ = action$.pipe(ofType("SCAN_DEVICES_START"));
  const heard: string[] = [];
  const hear = (name: string, heard$: Observable<ModuleAction>): Subscription =>
    heard$.subscribe(() => void heard.push(name));
  const dispatch = (action: ModuleAction) => {
    source$.next(action);
    return heard.splice(0);
  };

  hear("start", start$);
  hear("stop", action$.pipe(ofType("SCAN_DEVICES_STOP")));
  hear("all", action$);
  const change = start$.subscribe(() => {
    change.unsubscribe();
    leaving.unsubscribe();
    hear("newcomer", start$);
  });
  const leaving = hear("leaving", start$);
  hear("both", action$.pipe(ofType("SCAN_DEVICES_STOP", "SCAN_DEVICES_START")));

  expect(dispatch(scanActions.stopScan())).toEqual(["stop", "all", "both"]);
  expect(dispatch(scanActions.startScan())).toEqual(["start", "all", "both"]);
  expect(dispatch(scanActions.startScan())).toEqual(["start", "all", "both", "newcomer"]);
});
