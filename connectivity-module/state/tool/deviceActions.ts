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

/** Makes each action creator take the tool first, and adds the tool's `id` to the action. */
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

/** All actions about one tool. The tool's own flows use them without an `id`, which `runForEachTool` adds. */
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

/** The same for code outside of a tool's flows: `deviceActions.connectDevice(tool)(autoConnect)`. */
export const deviceActions = addressed(toolActions);
