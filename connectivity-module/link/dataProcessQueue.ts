import { NotConnected, PTBleSdkTimeout } from "../vocabulary/errors";
import { OperationPriority } from "../vocabulary/tools";
import type { ByteMessageDevice } from "./byteMessageDevice";
import { Logger } from "./logger";
import type { ResponseDataHandler } from "./responseDataHandler";

/** Longer than the ten seconds that a tool waits for a press of its button before it answers. */
export const defaultTimeoutMs = 12_000;

const mostUnanswered = 2;

interface Entry {
  handler: ResponseDataHandler;
  settle: (end: () => void) => void;
  timer?: ReturnType<typeof setTimeout>;
}

/** The queue of requests over one channel. It passes each frame from the tool to the handler that waits for it. */
export class DataProcessQueue {
  private waiting: Entry[] = [];
  private readonly listening = new Set<Entry>();
  /**
   * Frames that came before their handler was registered. They are kept only until the connection is set up: later, an
   * old frame could pass for the answer to a new request.
   */
  private unclaimed: Uint8Array[] | undefined = [];
  /** Requests that the tool has left without an answer since it was last heard. */
  private unanswered = 0;

  private constructor(readonly byteMessageDevice: ByteMessageDevice) {
    byteMessageDevice.rx((frame) => {
      if (!this.deliver(frame, [...this.listening])) this.unclaimed?.push(frame);
    });
  }

  static create(byteMessageDevice: ByteMessageDevice): DataProcessQueue {
    return new DataProcessQueue(byteMessageDevice);
  }

  /** Completes when the handler has been served; fails with what its callbacks throw. */
  register(handler: ResponseDataHandler): Promise<void> {
    return new Promise((resolve, reject) => {
      const settle = (end: () => void) => {
        try {
          end();
          resolve();
        } catch (error) {
          reject(error);
        }
      };
      const entry: Entry = { handler, settle };
      if (handler.requestBytes) {
        this.waiting.push(entry);
        this.sendNext();
        return;
      }
      this.listen(entry);
      if (this.unclaimed?.length) setTimeout(() => this.offerUnclaimed(entry));
    });
  }

  /** The connection stands: from now on a frame that nobody waits for is dropped. */
  dropUnclaimed(): void {
    // Handlers that were registered just now are offered the kept frames first.
    setTimeout(() => (this.unclaimed = undefined));
  }

  /** Ends all that is pending; lasting listeners end silently. */
  reset(): void {
    const ended = [...this.listening, ...this.waiting.splice(0)];
    this.listening.clear();
    this.unclaimed = undefined;
    for (const { handler, settle, timer } of ended) {
      clearTimeout(timer);
      settle(() => handler.handlerType.isOneTime && handler.fail(new NotConnected()));
    }
  }

  private sendNext(): void {
    while (this.waiting.length > 0 && ![...this.listening].some(holdsBackOthers)) {
      const [entry] = this.waiting.splice(mostUrgent(this.waiting), 1);
      this.listen(entry!);
      this.byteMessageDevice
        .tx(entry!.handler.requestBytes!)
        .catch((error: Error) => this.fail(entry!, error));
    }
  }

  private listen(entry: Entry): void {
    const { handlerType, options } = entry.handler;
    this.listening.add(entry);
    if (!handlerType.isOneTime) return;
    const timeout = options.timeout ?? defaultTimeoutMs;
    entry.timer = setTimeout(() => this.giveUp(entry, timeout), timeout);
  }

  /** After two unanswered requests the waiting reads fail, too. Otherwise each would run into its own time-out. */
  private giveUp(entry: Entry, timeout: number): void {
    if (entry.handler.requestBytes) this.unanswered++;
    if (this.unanswered >= mostUnanswered) {
      const reads = this.waiting.filter(({ handler }) => handler.handlerType.isForReading);
      this.waiting = this.waiting.filter((other) => !reads.includes(other));
      for (const { handler, settle } of reads)
        settle(() => handler.fail(new PTBleSdkTimeout("The tool has fallen silent")));
    }
    this.fail(entry, new PTBleSdkTimeout(`No answer within ${timeout} ms`));
  }

  private fail(entry: Entry, error: Error): void {
    if (!this.listening.has(entry)) return;
    this.end(entry, () => entry.handler.fail(error));
  }

  private end(entry: Entry, last: () => void): void {
    clearTimeout(entry.timer);
    this.listening.delete(entry);
    entry.settle(last);
    this.sendNext();
  }

  private offerUnclaimed(entry: Entry): void {
    const kept = this.unclaimed;
    if (kept)
      this.unclaimed = kept.filter(
        (frame) => !this.listening.has(entry) || !this.deliver(frame, [entry]),
      );
  }

  private deliver(frame: Uint8Array, entries: Entry[]): boolean {
    const takers = entries.filter(({ handler }) => takes(handler, frame));
    if (takers.length > 0) this.unanswered = 0;
    for (const entry of takers) {
      if (entry.handler.handlerType.isOneTime)
        this.end(entry, () => entry.handler.onSuccess(frame));
      else this.tell(entry.handler, frame);
    }
    return takers.length > 0;
  }

  /** One odd event must not end the listening for those that follow. */
  private tell(handler: ResponseDataHandler, frame: Uint8Array): void {
    try {
      handler.onSuccess(frame);
    } catch (error) {
      Logger.error(`${handler.handlerType.name}: a frame could not be processed`, error);
    }
  }
}

function holdsBackOthers({ handler }: Entry): boolean {
  return handler.requestBytes !== undefined && handler.handlerType.needToBeBlockedProcess;
}

/** Of equally urgent requests the one that has waited longest. */
function mostUrgent(waiting: Entry[]): number {
  const priority = ({ handler }: Entry) => handler.options.priority ?? OperationPriority.Normal;
  return waiting.reduce(
    (best, entry, index) => (priority(entry) > priority(waiting[best]!) ? index : best),
    0,
  );
}

function takes(handler: ResponseDataHandler, frame: Uint8Array): boolean {
  try {
    return handler.accepts(frame);
  } catch {
    // A frame that it cannot read is not the one it waits for.
    return false;
  }
}
