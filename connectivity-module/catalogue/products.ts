import type { Electronics } from "./family";
import type { BluetoothTool, Tool } from "./tool";
import { ANX187 } from "./tools/ANX187";
import { dalmet } from "./tools/dalmet";
import { fennic } from "./tools/fennic";
import { gravlo } from "./tools/gravlo";
import { halvek4 } from "./tools/halvek4";
import { kolbit } from "./tools/kolbit";
import { lurit } from "./tools/lurit";
import { noctarin } from "./tools/noctarin";
import { numbra4 } from "./tools/numbra4";
import { ombrel } from "./tools/ombrel";
import { quorlen } from "./tools/quorlen";
import { rth18V40C } from "./tools/rth18V40C";
import { selvane } from "./tools/selvane";
import { talura } from "./tools/talura";
import { wistel } from "./tools/wistel";
import { yendra } from "./tools/yendra";
import { zandorPlus } from "./tools/zandorPlus";

// The tools that the app offers to its users. All that is known of one stands in its record in `tools/`.
//
// Part numbers have ten characters, the first four of them digits; the letter O does not occur. Those of the
// electronics (ELO) begin with 1, those of the bare tools never do. Floodlights have no electronics of their own.

const bluetoothTools = {
  quorlen,
  dalmet,
  halvek4,
  selvane,
  numbra4,
  gravlo,
  yendra,
  rth18V40C,
  ANX187,
  kolbit,
  fennic,
  talura,
};
const nfcTools = { wistel, zandorPlus, ombrel, lurit, noctarin };

/**
 * Groups of tools that share their choices, data logs and labels. Phones store these code names with the tools, so they
 * must not change.
 */
export const tools = { ...bluetoothTools, ...nfcTools };
export type CodeName = keyof typeof tools;

/** Merges a union of tables into one table. */
type Joined<Union> = (Union extends unknown ? (each: Union) => void : never) extends (
  all: infer All,
) => void
  ? { [Key in keyof All]: All[Key] }
  : never;

/** The tools' electronics. */
export const eloNumbers = Object.fromEntries(
  Object.values<Tool>(tools).flatMap((tool) => Object.entries(tool.eloNumbers)),
) as Joined<(typeof tools)[CodeName]["eloNumbers"]>;

/** Names of the models, as they are printed on the tool. */
export const toolNames = Object.fromEntries(
  Object.entries<Tool>(tools).map(([codeName, { names }]) => [codeName, names]),
) as { readonly [Name in CodeName]: (typeof tools)[Name]["names"] };

/** Those that are reached over Bluetooth, all of the second generation. */
export const bluetoothFamilies = Object.values<BluetoothTool>(bluetoothTools).flatMap(
  ({ families }) => families,
);

/** Those that are read and set by holding them to the phone. */
export const nfcFamilies: readonly Electronics[] = Object.values<Tool>(nfcTools).flatMap(
  ({ families }) => families,
);

const byEloNumber: ReadonlyMap<string, Tool> = new Map(
  Object.values<Tool>(tools).flatMap((tool) =>
    Object.values(tool.eloNumbers).map((number) => [number, tool]),
  ),
);

/** `undefined` for tools that this version does not offer. */
export const toolWith = (eloNumber: string): Tool | undefined => byEloNumber.get(eloNumber);
