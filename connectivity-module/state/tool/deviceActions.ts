import { nfcToolActions } from "../nfc/toolFeatures";
import { alertActions } from "./alerts";
import { appearanceActions } from "./appearance";
import { authorizationActions } from "./authorization";
import { connectionActions } from "./connection";
import { readingActions } from "./readings";
import { outcomeActions, requestActions } from "./requests";
import { serviceActions } from "./service";

type Creator = (...values: never[]) => object;

type Addressed<Creators extends Readonly<Record<string, Creator>>> = {
  readonly [Name in keyof Creators]: (target: {
    readonly id: string;
  }) => (...values: Parameters<Creators[Name]>) => ReturnType<Creators[Name]> & { id: string };
};

/** Lets each creator be told first which tool its action is for. */
function addressed<Creators extends Readonly<Record<string, Creator>>>(
  creators: Creators,
): Addressed<Creators> {
  const entries = Object.entries(creators).map(([name, create]) => [
    name,
    ({ id }: { id: string }) =>
      (...values: never[]) => ({ ...create(...values), id }),
  ]);
  return Object.fromEntries(entries) as Addressed<Creators>;
}

/** What is said to or by one tool. Its own flows need not name it, as their actions get its id on the way out. */
export const toolActions = {
  ...connectionActions,
  ...readingActions,
  ...requestActions,
  ...outcomeActions,
  ...authorizationActions,
  ...alertActions,
  ...appearanceActions,
  ...serviceActions,
  ...nfcToolActions,
};

/** The same from outside: `deviceActions.connectDevice(tool)(autoConnect)`. */
export const deviceActions = addressed(toolActions);
