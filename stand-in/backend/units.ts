import type { OwnedTool, ToolModel } from "./records";
import type { World } from "./world";

/** A single tool of a model. */
export interface Unit {
  model: ToolModel;
  serialNum: string;
}

/** Why a tool can't be registered, by the app's codes. */
type Refusal = "P10000" | "P10002" | "P10014" | "P10016" | "P20002";

/** The tool for a code that was read, be it on the tool or on its box. */
export function unitOfCode(world: World, code: string): Unit | undefined {
  const plain = code.replace(/[^0-9a-z]/gi, "");
  // Try the small code first: without its separators it can be as long as the large one.
  const found =
    /8010([0-9A-Z]{10})8011(\d{9,10})$/.exec(plain) ??
    /^(?:[0-9A-Z]{10})?([0-9A-Z]{10})(\d{9})[0-9A-Z]{3,4}[0-9a-zA-Z]{4}$/.exec(code);
  if (found) return unitOfNumbers(world, found[1]!, found[2]!);
  const box = /^01(\d{14})11\d{6}21(\d{9})/.exec(plain);
  const model = box && world.tools.find(({ gtin }) => gtin === box[1]);
  return model ? { model, serialNum: printedSerial(model, box[2]!) } : undefined;
}

export function unitOfNumbers(world: World, baretoolNum: string, serial: string): Unit | undefined {
  const model = world.tools.find((known) => known.baretoolNum === baretoolNum);
  return model && { model, serialNum: printedSerial(model, serial.toUpperCase()) };
}

/** Codes contain nine digits; batteries and chargers are printed with letters between them. */
function printedSerial({ kind }: ToolModel, serial: string): string {
  if (!/^\d{9}$/.test(serial) || kind === "tool") return serial;
  return kind === "battery" ? `TBA1${serial}` : `${serial.slice(0, 3)}K${serial.slice(3)}`;
}

export function ownerOf(world: World, { model, serialNum }: Unit): OwnedTool | undefined {
  return world.ownedTools.find(
    (owned) => owned.baretoolNum === model.baretoolNum && owned.serialNum === serialNum,
  );
}

/** Why the tool can't be registered in the country, if so. */
export function refusalOf(unit: Unit | undefined, country: string): Refusal | undefined {
  if (!unit) return "P10000";
  if (unit.model.withdrawn) return "P10016";
  if (unit.model.countries && !unit.model.countries.includes(country)) return "P20002";
  return undefined;
}
