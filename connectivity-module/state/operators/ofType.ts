import { filter, type OperatorFunction } from "rxjs";

import type { ModuleAction } from "../rootState";

type Type = ModuleAction["type"];
export type ActionOfType<Name extends Type> = Extract<ModuleAction, { type: Name }>;

/** Lets through only actions of these types. */
export const ofType = <Name extends Type>(
  ...types: [Name, ...Name[]]
): OperatorFunction<ModuleAction, ActionOfType<Name>> =>
  filter((action): action is ActionOfType<Name> => types.some((type) => type === action.type));
