import { localMessage, type ToolMessage } from "#/connectivity-module/messages/toolMessage";
import { MessageId, sts } from "#/connectivity-module/messages/wire";

import { factoryRecords, type RecordName, type WireRecord } from "./factoryRecords";

/** The fields that distinguish several records of one kind. */
const selectors = {
  SpecificModeOfOperation: sts.Sts_ModeOfOperation_t,
  SpecificApplicationSelect: sts.Sts_ApplicationSelect_t,
  SpecificSpindleMotion: sts.Sts_SpindleMotion_t,
} as const;

/** The settings of a tool. */
export class ToolRecords {
  private held = new Map<string, WireRecord>();

  /** `own`: the factory settings of its model, in addition to those that all tools have. */
  constructor(private readonly own: readonly ToolMessage[]) {
    this.reset();
  }

  reset(): void {
    this.restore(factoryRecords);
    for (const { messageId, value } of this.own)
      if (messageId !== localMessage) this.write(messageId, value as WireRecord);
  }

  /** Restores what `list` has returned earlier. */
  restore(records: Readonly<Record<string, WireRecord>>): void {
    this.held = new Map(Object.entries(records).map(([name, record]) => [name, { ...record }]));
  }

  /** Undefined when the tool has no such record. */
  read(id: MessageId, asked: WireRecord): WireRecord | undefined {
    const factory = factoryRecords[kindOf(id)];
    const name = nameOf(id, asked);
    if (!this.held.has(name) && factory) {
      const chosen = Object.fromEntries(
        Object.keys(selectors).flatMap((field) => pick(asked, field)),
      );
      this.held.set(name, { ...factory, ...chosen });
    }
    return this.held.get(name);
  }

  /** Fields that a write leaves out keep their values. */
  write(id: MessageId, written: WireRecord): WireRecord | undefined {
    const before = this.read(id, written);
    if (!before) return undefined;
    const given = Object.entries(written).filter(
      ([field, value]) => field in before && value !== undefined && value !== null,
    );
    const after = { ...before, ...Object.fromEntries(given) };
    this.held.set(nameOf(id, written), after);
    return after;
  }

  /** Changes a setting as if at the tool itself. Takes the names that `list` returns. */
  hold(name: string, change: WireRecord): WireRecord {
    const before = this.held.get(name);
    if (!before) throw new Error(`The tool holds no "${name}".`);
    const after = { ...before, ...change };
    this.held.set(name, after);
    return after;
  }

  /** All settings under readable names. */
  list(): Record<string, WireRecord> {
    return Object.fromEntries(this.held);
  }
}

function pick(record: WireRecord, field: string): Array<[string, unknown]> {
  const value = record[field];
  return value === undefined || value === null ? [] : [[field, value]];
}

function nameOf(id: MessageId, record: WireRecord): string {
  const chosen = Object.entries(selectors).flatMap(([field, names]) =>
    pick(record, field).map(([, value]) => (names as Record<number, string>)[Number(value)]),
  );
  return [kindOf(id), ...chosen].join(" ");
}

/** The kind of record that a message carries. */
export function kindOf(id: MessageId): RecordName {
  return MessageId[id].replace("MESSAGE_ID_", "") as RecordName;
}
