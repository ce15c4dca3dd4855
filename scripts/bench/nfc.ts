import "./browserHalves";
import { queryObjects } from "node:v8";

import { fromHex } from "#/connectivity-module/link/hex";
import { LogLevel, setLogLevel } from "#/connectivity-module/link/logger";
import { commands } from "#/connectivity-module/nfc/drivers/st25dvCommands";
import { area3 } from "#/connectivity-module/nfc/fields/datalogArea";
import { area4, area4OfAnyFirmware } from "#/connectivity-module/nfc/fields/features";
import { area2 } from "#/connectivity-module/nfc/fields/generalDataArea";
import { noBytes } from "#/connectivity-module/nfc/kit/codec";
import { PTNfcManager } from "#/connectivity-module/nfc/session/ptNfcManager";
import { nfcToolPlans } from "#/stand-in/tools/nfcToolPlans";
import { NfcTools } from "#/stand-in/tools/nfcTools";
import { firstCounts, generalDataBytes, loggingDataBytes } from "#/stand-in/tools/toolMemory";
import { nfcToolsAtRest } from "#/stand-in/tools/toolsAtRest";
import { WireLog } from "#/stand-in/tools/wireLog";

import { type Figure, rate } from "./figures";

function phone() {
  setLogLevel(LogLevel.Off);
  const wire = new WireLog();
  const tools = new NfcTools(wire);
  const manager = PTNfcManager({
    tech: "dynamic",
    supportEmulator: () => true,
    reader: () => tools.reader,
  });
  const readAll = async (id: string) => {
    tools.hold(id);
    const session = await manager.startSession().catch(() => undefined);
    // Nothing can be read from a tag that is not a tool.
    await session?.read();
    await manager.endSession();
  };
  return { wire, readAll };
}

/** For the tool with the most data. */
async function exchanges(): Promise<{ first: number; later: number; blocksReadAgain: number }> {
  const counts = await Promise.all(
    nfcToolPlans.map(async ({ id }) => {
      const { wire, readAll } = phone();
      const frames = async () => {
        wire.entries.length = 0;
        await readAll(id);
        return wire.entries.filter(({ from }) => from === "phone").map(({ hex }) => fromHex(hex));
      };
      const first = await frames();
      const blocks = first.flatMap(blocksOf);
      return {
        first: first.length,
        later: (await frames()).length,
        blocksReadAgain: blocks.length - new Set(blocks).size,
      };
    }),
  );
  const most = (name: keyof (typeof counts)[number]) =>
    Math.max(...counts.map((count) => count[name]));
  return {
    first: most("first"),
    later: most("later"),
    blocksReadAgain: most("blocksReadAgain"),
  };
}

/** The block numbers that a frame requests. They follow two bytes of its head and eight of the tag's UID. */
function blocksOf(frame: Uint8Array): number[] {
  if (frame[1] !== commands.readBlocks) return [];
  const [low = 0, high = 0, more = 0] = frame.subarray(10);
  return Array.from({ length: more + 1 }, (_, at) => low + high * 256 + at);
}

/** Decodes all areas of each tool in turn. */
function readsDecoded(): number {
  const memories = nfcToolPlans.map((plan) => ({
    general: generalDataBytes(plan),
    logs: loggingDataBytes(firstCounts(plan)),
    features: area4.print(plan.settings, noBytes),
  }));
  let next = 0;
  return rate(() => {
    const { general, logs, features } = memories[next++ % memories.length]!;
    area2.parse(general);
    area3.parse(logs);
    area4OfAnyFirmware.parse(features);
  }, 1000);
}

/** The number of objects that are left after a thousand taps. */
async function keptAfterTaps(): Promise<number> {
  const { wire, readAll } = phone();
  const ids = nfcToolsAtRest.map(({ id }) => id);
  const tapAll = async (times: number) => {
    for (let time = 0; time < times; time++) for (const id of ids) await readAll(id);
    wire.entries.length = 0;
    return queryObjects(Object, { format: "count" });
  };
  const before = await tapAll(5);
  return (await tapAll(Math.ceil(1000 / ids.length))) - before;
}

export async function measure(): Promise<Figure[]> {
  const { first, later, blocksReadAgain } = await exchanges();
  return [
    { name: "Exchanges with an NFC tool that is read first", value: first, unit: "exchanges" },
    { name: "and when it is read again", value: later, unit: "exchanges" },
    { name: "Blocks of its memory read twice", value: blocksReadAgain, unit: "blocks", goal: 0 },
    {
      name: "1,000 full reads of NFC tools decoded",
      value: 1_000_000 / readsDecoded(),
      unit: "ms",
    },
    {
      name: "Objects kept after 1,000 taps of 10 NFC tools",
      value: await keptAfterTaps(),
      unit: "objects",
      goal: 0,
    },
  ];
}
