const heldEntries = 100;

/**
 * Sends records to a service that takes them as JSON. Without an address the last hundred stay in `held`, for
 * a look at them while developing.
 */
export class Collector {
  readonly held: object[] = [];

  constructor(private readonly address: string) {}

  /** Answers whether the record has arrived, and never fails: what is only counted or logged must stop nobody. */
  async send(record: object): Promise<boolean> {
    if (!this.address) {
      this.held.push(record);
      this.held.splice(0, this.held.length - heldEntries);
      return true;
    }
    try {
      const headers = { "Content-Type": "application/json" };
      await fetch(this.address, { method: "POST", headers, body: JSON.stringify(record) });
      return true;
    } catch {
      // A lost record is no reason to keep the network busy; the next one tries again.
      return false;
    }
  }
}
