import type { ModuleAction } from "./rootState";

type Changes<State> = {
  readonly [Type in ModuleAction["type"]]?: (
    state: State,
    action: Extract<ModuleAction, { type: Type }>,
  ) => State;
};

/** A reducer out of what each type of action changes. All others leave the state as it is. */
export function reducerOf<State>(changes: Changes<State>) {
  const table = new Map(Object.entries(changes)) as ReadonlyMap<
    string,
    (state: State, action: ModuleAction) => State
  >;
  return (state: State, action: ModuleAction): State =>
    table.get(action.type)?.(state, action) ?? state;
}

/** The same for a slice of the store, which has a first value. */
export function sliceReducer<State>(first: State, changes: Changes<State>) {
  const reduce = reducerOf(changes);
  return (state: State = first, action: ModuleAction): State => reduce(state, action);
}
