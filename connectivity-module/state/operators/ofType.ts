import { filter, type OperatorFunction } from "rxjs";

import type { ModuleAction } from "../rootState";
import { type ActionOfType, ActionStream } from "./actionStream";

/** Lets through only actions of these types. An `ActionStream` does not even deliver the others. */
export const ofType =
  <Name extends ModuleAction["type"]>(
    ...types: [Name, ...Name[]]
  ): OperatorFunction<ModuleAction, ActionOfType<Name>> =>
  (action$) =>
    action$ instanceof ActionStream
      ? action$.ofType(types)
      : action$.pipe(
          filter((action): action is ActionOfType<Name> =>
            types.some((type) => type === action.type),
          ),
        );
