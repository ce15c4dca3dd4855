import type { OperationPriority } from "../vocabulary/tools";

/** How the request queue treats a handler. */
export class HandlerType {
  constructor(
    readonly name: string,
    /** Later requests wait until this one is served. */
    readonly needToBeBlockedProcess: boolean,
    /** Served once and then forgotten; otherwise it hears frames as long as the queue lives. */
    readonly isOneTime: boolean,
    /** Only asks for values, so nothing is lost if it is never sent. */
    readonly isForReading = false,
  ) {}

  toString(): string {
    return this.name;
  }
}

export interface RequestOptions {
  /** Milliseconds from the sending, or from `register` when nothing is sent. */
  timeout?: number;
  priority?: OperationPriority;
}

/**
 * One party waiting for frames. The queue writes `requestBytes` if there are any, and hands over each
 * frame that `accepts` takes. What a callback throws is what `DataProcessQueue.register` fails with.
 */
export class ResponseDataHandler {
  readonly onErrors: Array<(error: Error) => void>;

  constructor(
    readonly handlerType: HandlerType,
    /** A filter that throws counts as "not mine". */
    readonly accepts: (frame: Uint8Array) => boolean,
    readonly onSuccess: (frame: Uint8Array) => void,
    onError: (error: Error) => void,
    readonly requestBytes?: Uint8Array,
    readonly options: RequestOptions = {},
  ) {
    this.onErrors = [onError];
  }

  fail(error: Error): void {
    for (const report of this.onErrors) report(error);
  }
}
