import type { ModuleAction } from "./rootState";

type Changes<State> = {
  readonly [Type in ModuleAction["type"]]?: (
    state: State,
    action: Extract<ModuleAction, { type: Type }>,
  ) => State;
};

/** Builds a reducer from one function per action type. Other actions leave the state unchanged. */
export function reducerOf<State>(changes: Changes<State>) {
  const table = new Map(Object.entries(changes)) as ReadonlyMap<
    string,
    (state: State, action: ModuleAction) => State
  >;
  return (state: State, action: ModuleAction): State =>
    table.get(action.type)?.(state, action) ?? state;
}

/** The same for a slice of the store, which needs an initial state. */
export function sliceReducer<State>(first: State, changes: Changes<State>) {
  const reduce = reducerOf(changes);
  return (state: State = first, action: ModuleAction): State => reduce(state, action);
}

/** Combines one reducer per field. The state stays the same object as long as no field changes. */
export function partReducers<State extends object>(reducers: {
  readonly [Part in keyof State]: (
    part: State[Part] | undefined,
    action: ModuleAction,
  ) => State[Part];
}) {
  const parts = Object.keys(reducers) as (keyof State)[];
  return (state: State | undefined, action: ModuleAction): State => {
    let next = (state ?? {}) as State;
    for (const part of parts) {
      const changed = reducers[part](state?.[part], action);
      if (changed !== state?.[part]) next = { ...next, [part]: changed };
    }
    return next;
  };
}
