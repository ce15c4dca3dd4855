import type { AppActionType } from "./actionTypes";

/** One row of a slice's table: an action type, the field that it replaces, and the action's own name for the value. */
interface Change<State> {
  type: AppActionType;
  sets: keyof State & string;
  /** Left out where the action calls the value as the state does. */
  from?: string;
}

type PayloadField<Row> = Row extends { from: infer Name extends string }
  ? Name
  : Row extends { sets: infer Name extends string }
    ? Name
    : never;

type Creators<State, Table extends Record<string, Change<State>>> = {
  readonly [Name in keyof Table]: (
    value: State[Table[Name]["sets"]],
  ) => { type: Table[Name]["type"] } & Record<
    PayloadField<Table[Name]>,
    State[Table[Name]["sets"]]
  >;
};

/** Every action of the app's store has at least a type; the slice that knows the type knows the rest. */
export interface AppAction {
  type: string;
  [field: string]: unknown;
}

/**
 * A slice whose actions each replace one field. The table gives both halves, so that the name of a value in its
 * action is written down once. Screens may also dispatch such records without a creator.
 */
export function fieldSlice<State extends object>() {
  return <const Table extends Record<string, Change<State>>>(initial: State, table: Table) => {
    const changes = new Map(Object.values(table).map((change) => [change.type as string, change]));

    const reducer = (state: State = initial, action: AppAction): State => {
      const change = changes.get(action.type);
      return change ? { ...state, [change.sets]: action[change.from ?? change.sets] } : state;
    };

    const actions = Object.fromEntries(
      Object.entries(table).map(([name, { type, sets, from }]) => [
        name,
        (value: unknown) => ({ type, [from ?? sets]: value }),
      ]),
    ) as unknown as Creators<State, Table>;

    return { reducer, actions };
  };
}
