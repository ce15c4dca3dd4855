import { readFileSync } from "node:fs";
import { join } from "node:path";
import vm from "node:vm";

interface Types {
  Array: ArrayConstructor;
  Object: ObjectConstructor;
}

/** A new JavaScript engine that supports no more than the phone's. */
export class Engine {
  /** The app's global object. */
  readonly globals = vm.createContext({
    atob,
    btoa,
    HermesInternal: { hasPromise: () => true },
    utf8: (text: string) => new TextEncoder().encode(text),
  });
  #types: Types;

  constructor() {
    this.run(join(__dirname, "reduceEngine.js"));
    this.globals["global"] = this.globals;
    this.#types = vm.runInContext("({ Array, Object })", this.globals) as Types;
  }

  run(script: string): void {
    vm.runInContext(readFileSync(script, "utf8"), this.globals, { filename: script });
  }

  /**
   * Recreates plain values inside the engine: packages check whether an object is an instance of the engine's own
   * classes.
   */
  own(value: unknown): unknown {
    if (typeof value !== "object" || value === null) return value;
    if (Array.isArray(value)) return this.#types.Array.from(value, (part) => this.own(part));
    const parts = Object.entries(value).map(([name, part]) => [name, this.own(part)] as const);
    return this.#types.Object.fromEntries(parts);
  }
}
