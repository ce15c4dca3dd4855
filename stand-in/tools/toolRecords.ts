import { localMessage, type ToolMessage } from "#/connectivity-module/messages/toolMessage";
import { MessageId, sts } from "#/connectivity-module/messages/wire";

import { factoryRecords, type RecordName, type WireRecord } from "./factoryRecords";

/** These fields say which of several records of one kind is meant. */
const selectors = {
  SpecificModeOfOperation: sts.Sts_ModeOfOperation_t,
  SpecificApplicationSelect: sts.Sts_ApplicationSelect_t,
  SpecificSpindleMotion: sts.Sts_SpindleMotion_t,
} as const;

/** The settings of one tool. */
export class ToolRecords {
  private held = new Map<string, WireRecord>();

  /** `own`: what tools of its model are set to in the factory, besides what all have. */
  constructor(private readonly own: readonly ToolMessage[]) {
    this.reset();
  }

  reset(): void {
    this.restore(factoryRecords);
    for (const { messageId, value } of this.own)
      if (messageId !== localMessage) this.write(messageId, value as WireRecord);
  }

  /** Takes over what `list` told before. */
  restore(records: Readonly<Record<string, WireRecord>>): void {
    this.held = new Map(Object.entries(records).map(([name, record]) => [name, { ...record }]));
  }

  /** Undefined when tools have no such record. */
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

  /** What a write leaves out stays as it was. */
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

  /** As if somebody had set it at the tool. By the names of `list`. */
  hold(name: string, change: WireRecord): WireRecord {
    const before = this.held.get(name);
    if (!before) throw new Error(`The tool holds no "${name}".`);
    const after = { ...before, ...change };
    this.held.set(name, after);
    return after;
  }

  /** By readable names, as somebody who looks at the tool wants them. */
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

/** Of the record that a message carries. */
export function kindOf(id: MessageId): RecordName {
  return MessageId[id].replace("MESSAGE_ID_", "") as RecordName;
}
