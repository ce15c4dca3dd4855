const heldEntries = 100;

/**
 * Posts records as JSON to a service. Without an address it keeps the last hundred in `held`, to look at during
 * development.
 */
export class Collector {
  readonly held: object[] = [];

  constructor(private readonly address: string) {}

  /** Resolves with whether the record has arrived, and never rejects: analytics and logs must not disturb anything. */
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
      // Don't retry a lost record: the next one shows whether the service is back.
      return false;
    }
  }
}
