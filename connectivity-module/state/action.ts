import type { ActionType } from "../vocabulary/actionTypes";

/** Makes an action. Only its creator says which fields it has; the compiler infers their types from there. */
export function action<Type extends ActionType>(type: Type): { type: Type };
export function action<Type extends ActionType, Fields extends object>(
  type: Type,
  fields: Fields,
): { type: Type } & Fields;
export function action(type: ActionType, fields?: object) {
  return { type, ...fields };
}

/** All actions that a record of creators makes. */
export type ActionsOf<Creators extends Readonly<Record<string, (...values: never[]) => unknown>>> =
  ReturnType<Creators[keyof Creators]>;
