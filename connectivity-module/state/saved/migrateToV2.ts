import { isRecord } from "#/common/store/savedRecord";

import type { ReportKey } from "../cloud";
import { historyKey } from "../iot/iot";
import { capabilityNameMapping } from "./capabilityNames";

type Stored = Readonly<Record<string, unknown>>;

/** The first version kept data logs as texts: "12", or "1,2,3" for a histogram. */
function logged(oldName: string, value: unknown): unknown {
  if (!oldName.startsWith("MCU_DATALOG__") || typeof value !== "string") return value;
  const numbers = value.split(",").map((piece) => Number.parseInt(piece, 10));
  return numbers.length > 1 ? numbers : numbers[0];
}

const hasValue = (entry: unknown): boolean =>
  isRecord(entry) && entry["value"] !== undefined && entry["value"] !== null;

/** Moves a tool's capabilities to today's names. A value that already has such a name is newer, and stays. */
function renamed(tool: Stored): Stored {
  const old = isRecord(tool["capabilities"]) ? tool["capabilities"] : {};
  const carried = [...capabilityNameMapping].flatMap(([oldName, name]) => {
    const entry = Object.hasOwn(old, oldName) ? old[oldName] : undefined;
    return isRecord(entry)
      ? [[name, { ...entry, name, value: logged(oldName, entry["value"]) }] as const]
      : [];
  });
  const own = Object.entries(old).filter(
    ([name, entry]) => (capabilityNameMapping.get(name) ?? name) === name && hasValue(entry),
  );
  return { ...tool, capabilities: Object.fromEntries([...carried, ...own]) };
}

const listOf = (value: unknown): readonly Stored[] =>
  Array.isArray(value) ? value.filter(isRecord) : [];

/** Converts the content of a record that was saved before version 2. */
export function migrateToV2(content: Stored): Stored {
  const iot = isRecord(content["iot"]) ? content["iot"] : {};
  const lists = isRecord(iot["historyDataToSync"]) ? Object.values(iot["historyDataToSync"]) : [];
  const snapshots = lists.flatMap(listOf).map((snapshot) => ({ ...renamed(snapshot), trySync: 3 }));
  return {
    ...content,
    devices: listOf(content["devices"]).map(renamed),
    iot: {
      ...iot,
      historyDataToSync: Object.fromEntries(
        snapshots.map((snapshot) => [historyKey(snapshot as ReportKey), snapshot]),
      ),
    },
  };
}
