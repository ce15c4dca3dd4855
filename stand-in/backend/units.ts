import type { OwnedTool, ToolModel } from "./records";
import type { World } from "./world";

/** One piece of a model. */
export interface Unit {
  model: ToolModel;
  serialNum: string;
}

/** Why a tool cannot be registered, as the app knows the reasons. */
type Refusal = "P10000" | "P10002" | "P10014" | "P10016" | "P20002";

/** The unit whose code was read: a tool's, or that on its box. */
export function unitOfCode(world: World, code: string): Unit | undefined {
  const plain = code.replace(/[^0-9a-z]/gi, "");
  // The small code first: without its marks it can have the length of the large one.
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

/** Codes hold nine digits; batteries and chargers print letters between them. */
function printedSerial({ kind }: ToolModel, serial: string): string {
  if (!/^\d{9}$/.test(serial) || kind === "tool") return serial;
  return kind === "battery" ? `TBA1${serial}` : `${serial.slice(0, 3)}K${serial.slice(3)}`;
}

export function ownerOf(world: World, { model, serialNum }: Unit): OwnedTool | undefined {
  return world.ownedTools.find(
    (owned) => owned.baretoolNum === model.baretoolNum && owned.serialNum === serialNum,
  );
}

/** Whether the tool may be registered in the country at all. */
export function refusalOf(unit: Unit | undefined, country: string): Refusal | undefined {
  if (!unit) return "P10000";
  if (unit.model.withdrawn) return "P10016";
  if (unit.model.countries && !unit.model.countries.includes(country)) return "P20002";
  return undefined;
}
