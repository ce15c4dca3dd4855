/** Texts that outlive a restart. What must not be readable on the phone's disk goes through `secrets` first. */
export interface KeyValue {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  keys(): Promise<readonly string[]>;
  /** Many at once, for the price of one call to the phone. Those that are not there are left out. */
  getAll(keys: readonly string[]): Promise<ReadonlyMap<string, string>>;
  /** An Android phone stores either all of them or none, a browser or an iPhone perhaps only some. */
  setAll(values: Readonly<Record<string, string>>): Promise<void>;
}
