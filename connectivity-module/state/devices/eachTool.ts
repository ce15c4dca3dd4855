import {
  BehaviorSubject,
  distinctUntilChanged,
  EMPTY,
  filter,
  groupBy,
  map,
  mergeMap,
  share,
  takeUntil,
  tap,
} from "rxjs";

import type { ConnectivityState, Flow, ModuleAction, ToolFlow } from "../rootState";
import type { DeviceRecord } from "../tool/record";

type Tools = ConnectivityState["devices"];

const toolWith = (id: string, tools: Tools): DeviceRecord | undefined =>
  tools.find((tool) => tool.id === id);

/** The tool that an action is about, if it is one of the list. */
const toolOf = (action: ModuleAction, tools: Tools): DeviceRecord | undefined =>
  "id" in action && action.id ? toolWith(action.id, tools) : undefined;

/** Applies `reduce` only to the tool that an action is about. */
export const reduceEachTool =
  (reduce: (tool: DeviceRecord, action: ModuleAction) => DeviceRecord) =>
  (tools: Tools, action: ModuleAction): Tools => {
    const changed = toolOf(action, tools);
    return changed ? tools.map((tool) => (tool === changed ? reduce(tool, action) : tool)) : tools;
  };

const haveSameIds = (some: Tools, others: Tools): boolean =>
  some.length === others.length && some.every(({ id }, at) => id === others[at]?.id);

/**
 * Runs a separate flow for each tool, from the first action about the tool until it leaves the list. The flow receives
 * only its tool's actions, and `tool$` has the tool's state after the latest of them. Actions that it sends get the
 * tool's `id`.
 */
export const runForEachTool =
  (flow: ToolFlow): Flow =>
  (action$, state$, environment) => {
    const tools$ = state$.pipe(
      map(({ connectivity }) => connectivity.devices),
      distinctUntilChanged(haveSameIds),
      share(),
    );
    const leaves = (id: string) => tools$.pipe(filter((tools) => !toolWith(id, tools)));

    return action$.pipe(
      map((action) => {
        const tool = toolOf(action, state$.value.connectivity.devices);
        return tool && { action, tool };
      }),
      filter((met) => met !== undefined),
      groupBy(({ tool }) => tool.id, { duration: ({ key }) => leaves(key) }),
      mergeMap((met$) => {
        const { key: id } = met$;
        const first = toolWith(id, state$.value.connectivity.devices);
        if (!first) return EMPTY;
        const tool$ = new BehaviorSubject(first);
        const own$ = met$.pipe(
          tap(({ tool }) => {
            tool$.next(tool);
          }),
          map(({ action }) => action),
          share(),
        );
        return flow(own$, tool$, environment).pipe(
          map((action) => ({ ...action, id }) as ModuleAction),
          takeUntil(leaves(id)),
        );
      }),
    );
  };
