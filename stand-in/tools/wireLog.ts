import { toHex } from "#/connectivity-module/link/hex";

import { explainFrame } from "./explainFrame";

export interface WireEntry {
  /** Milliseconds since the page was opened or the test started. */
  at: number;
  tool: string;
  from: "phone" | "tool";
  hex: string;
  meaning: string;
}

const kept = 2000;

/** All frames between phone and tools, oldest first. */
export class WireLog {
  readonly entries: WireEntry[] = [];

  constructor(private readonly now: () => number = () => performance.now()) {}

  add(tool: string, from: WireEntry["from"], frame: Uint8Array, meaning = explain(frame)): void {
    this.entries.push({
      at: Math.round(this.now()),
      tool,
      from,
      hex: toHex(frame),
      meaning,
    });
    if (this.entries.length > kept) this.entries.splice(0, this.entries.length - kept);
  }

  toString(): string {
    return this.entries
      .map(
        ({ at, tool, from, hex, meaning }) =>
          `${at} ${tool} ${from === "phone" ? "<-" : "->"} ${meaning}  ${hex}`,
      )
      .join("\n");
  }
}

function explain(frame: Uint8Array): string {
  try {
    return explainFrame(frame);
  } catch (error) {
    return `unreadable: ${String(error)}`;
  }
}
