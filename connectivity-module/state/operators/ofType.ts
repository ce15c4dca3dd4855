import { filter, type OperatorFunction } from "rxjs";

import type { ModuleAction } from "../rootState";
import { type ActionOfType, ActionStream } from "./actionStream";

/** Lets through the actions of these types. The flows' own stream does not even bring it the others. */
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
