import { bits, DataLog } from "#/connectivity-module/messages/dataLogs/dataLog";
import { type DataLogName, layouts } from "#/connectivity-module/messages/dataLogs/layouts";

/** Words with a specific meaning, such as failure codes and the times at which they happened. */
const chosenWords: Record<number, number> = {
  20: 0x0000_0703,
  21: 0,
  22: 0,
  23: 0,
  28: 412_000,
  29: 583_500,
  // How often the motor was started: in total, and for each kind of work.
  87: 18_400,
  88: 7100,
  89: 6900,
  325: 4400,
};

/** Words that contain two numbers: temperatures at start and end, kinds of battery, and adjacent counters. */
const isShared = (address: number) =>
  address >= 91 && address <= 140 && !(address >= 107 && address <= 132);

/** The count of a used tool at one of its addresses: the same on every read, and different between addresses. */
function usageWord(address: number): number {
  if (address in chosenWords) return chosenWords[address]!;
  if (address >= 20 && address <= 43) return 0;
  const low = (address * 37) % 400;
  return isShared(address) ? low + ((address * 53) % 300) * 0x1_0000 : low * 12;
}

/** The share of each kind of work in the motor's running time, by the address of that log. */
const shares = new Map<number, number>([
  [81, 1.4],
  [82, 0.18],
  [83, 0.52],
  [86, 0.09],
  [324, 0.24],
  [327, 0.3],
]);
// The bins of a histogram add up to its total.
for (const [name, { unit, entries }] of Object.entries(layouts)) {
  if (unit !== "0.1s" || entries.length === 1 || name.startsWith("TOOL_FAILURE")) continue;
  const weight = (address: number) => 10 + ((address * 37) % 90);
  const sum = entries.reduce((total, { address }) => total + weight(address), 0);
  for (const { address } of entries) shares.set(address, weight(address) / sum);
}

const perMinute = 600;
const perHour = 60 * perMinute;
const mostServices = layouts.TOOL_MAINTENANCE_HISTOGRAM.entries.length;

/** Words that differ from the defaults of a used tool. */
export type CountedWords = Readonly<Record<number, number>>;

/** Everything that a tool has counted about its work and its services. */
export class ToolUsage {
  private counted: CountedWords = {};

  constructor(hoursRun: number, counted?: CountedWords) {
    this.set("MOTOR_TOTAL_RUNTIME", hoursRun * perHour);
    this.set("TOOL_MAINTENANCE_TOTAL_DONE", 2);
    this.set("TOOL_MAINTENANCE_HISTOGRAM", 1500, 2980);
    if (counted) this.counted = counted;
  }

  /** To create a tool with the same usage later. */
  get words(): CountedWords {
    return this.counted;
  }

  read(address: number): number {
    const share = shares.get(address);
    return (
      this.counted[address] ??
      (share === undefined ? usageWord(address) : Math.round(share * this.runtime))
    );
  }

  /** Bins without a value are set to 0. */
  set(name: DataLogName, ...values: readonly number[]): void {
    const counted = { ...this.counted };
    for (const [at, { address, part }] of layouts[name].entries.entries()) {
      const [shift, mask] = part ? bits[part] : [0, 0xffff_ffff];
      const others = (counted[address] ?? this.read(address)) & ~(mask << shift);
      counted[address] = (others | (((values[at] ?? 0) & mask) << shift)) >>> 0;
    }
    this.counted = counted;
  }

  work(hours: number): void {
    this.set("MOTOR_TOTAL_RUNTIME", this.runtime + hours * perHour);
  }

  addService(): void {
    const [done = 0] = this.valuesOf("TOOL_MAINTENANCE_TOTAL_DONE");
    const services = this.valuesOf("TOOL_MAINTENANCE_HISTOGRAM").slice(0, done);
    this.set("TOOL_MAINTENANCE_TOTAL_DONE", done + 1);
    if (done < mostServices)
      this.set("TOOL_MAINTENANCE_HISTOGRAM", ...services, Math.floor(this.runtime / perMinute));
  }

  /** In tenths of a second. */
  private get runtime(): number {
    return this.valuesOf("MOTOR_TOTAL_RUNTIME")[0] ?? 0;
  }

  private valuesOf(name: DataLogName): number[] {
    const words = layouts[name].entries.map(({ address }) => this.read(address));
    return new DataLog(name, ...words).values.map((value) => value ?? 0);
  }
}
