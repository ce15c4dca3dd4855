type Listener = (...values: unknown[]) => void;

/** The base classes of Expo's modules and shared objects. On a phone they are native. */
export class EventEmitter {
  #listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    const listeners = this.#listeners.get(event) ?? new Set();
    this.#listeners.set(event, listeners.add(listener));
    return { remove: () => listeners.delete(listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.#listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.#listeners.delete(event);
  }
  emit(event: string, ...values: unknown[]) {
    this.#listeners.get(event)?.forEach((listener) => listener(...values));
  }
  listenerCount(event: string) {
    return this.#listeners.get(event)?.size ?? 0;
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}

/** The address of the back end in a build without further settings. */
const builtInAddress = "http://127.0.0.1:4600";

/** The native half of `fetch`. */
export class Network {
  /** Pending calls, and the total number of calls and replies. */
  waiting = 0;
  traffic = 0;

  constructor(readonly backend: string) {}

  async ask(url: string, request: RequestInit): Promise<[Response, ArrayBuffer]> {
    this.traffic++;
    this.waiting++;
    try {
      const reply = await fetch(url.replace(builtInAddress, this.backend), request);
      return [reply, await reply.arrayBuffer()];
    } finally {
      this.traffic++;
      this.waiting--;
    }
  }

  module() {
    const ask = this.ask.bind(this);
    class NativeResponse extends SharedObject {
      status = -1;
      _rawHeaders: [string, string][] = [];
      body = new ArrayBuffer();
      async startStreaming() {
        return new Uint8Array(this.body);
      }
      async arrayBuffer() {
        return this.body;
      }
      async text() {
        return new TextDecoder().decode(this.body);
      }
    }
    class NativeRequest extends SharedObject {
      #end = new AbortController();
      constructor(readonly response: NativeResponse) {
        super();
      }
      async start(url: string, { method, headers }: RequestInit, body: BodyInit | null) {
        const { signal } = this.#end;
        const [reply, bytes] = await ask(url, { method, headers, body, signal });
        this.response.status = reply.status;
        this.response._rawHeaders = [...reply.headers];
        this.response.body = bytes;
      }
      cancel() {
        this.#end.abort();
      }
    }
    return { NativeRequest, NativeResponse };
  }
}
