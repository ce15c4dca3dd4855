const heldEntries = 100;

/**
 * Sends records to a service that takes them as JSON. Without an address the last hundred stay in `held`, for
 * a look at them while developing.
 */
export class Collector {
  readonly held: object[] = [];

  constructor(private readonly address: string) {}

  /** Reports nothing back: what is only counted or logged must never stop a member. */
  send(record: object): void {
    if (!this.address) {
      this.held.push(record);
      this.held.splice(0, this.held.length - heldEntries);
      return;
    }
    fetch(this.address, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body: JSON.stringify(record),
    }).catch(() => {
      // A lost record is no reason to keep the network busy; the next one tries again.
    });
  }
}
