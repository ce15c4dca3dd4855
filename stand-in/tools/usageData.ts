/** Words that say something particular: failure codes with the times at which they happened. */
const chosenWords: Record<number, number> = {
  20: 0x0000_0703,
  21: 0,
  22: 0,
  23: 0,
  28: 412_000,
  29: 583_500,
};

/** Words that hold two numbers: temperatures at start and end, kinds of battery, and counters side by side. */
const isShared = (address: number) =>
  address >= 91 && address <= 140 && !(address >= 107 && address <= 132);

/** What a used tool has counted at one of its addresses: the same on every read, and different between addresses. */
function usageWord(address: number): number {
  if (address in chosenWords) return chosenWords[address]!;
  if (address >= 20 && address <= 43) return 0;
  const low = (address * 37) % 400;
  return isShared(address) ? low + ((address * 53) % 300) * 0x1_0000 : low * 12;
}

const serviceEveryMinutes = 1500;

/** What one tool has counted of its work and its services. */
export class ToolUsage {
  /** `services`: the minutes that it had worked at each of them. */
  constructor(readonly services = [1500, 2980]) {}

  addService(): void {
    this.services.push((this.services.at(-1) ?? 0) + serviceEveryMinutes);
  }

  read(address: number): number {
    if (address === 257) return this.services.length;
    if (address >= 314 && address <= 323) return this.services[address - 314] ?? 0;
    return usageWord(address);
  }
}
