import type { AppActionType } from "./actionTypes";

/** A row in a slice's table: an action type, the field that it replaces, and the name of the value in the action. */
interface Change<State> {
  type: AppActionType;
  sets: keyof State & string;
  /** By default the value has the same name in the action as in the state. */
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

/** Every action has at least a type; the slice that handles the type knows the rest. */
export interface AppAction {
  type: string;
  [field: string]: unknown;
}

/**
 * A slice whose actions each replace one field. Reducer and action creators come from the same table, so that the name
 * of each value is defined only once. Screens may also dispatch such records without a creator.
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
