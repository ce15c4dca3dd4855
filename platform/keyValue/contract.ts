/**
 * Texts that survive a restart. An empty one reads as if it had never been stored. Encrypt what must not be readable on
 * the phone's disk with `secrets` first.
 */
export interface KeyValue {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  keys(): Promise<readonly string[]>;
  /** Reads many keys in a single call to the phone. Missing ones are left out. */
  getAll(keys: readonly string[]): Promise<ReadonlyMap<string, string>>;
  /** An Android phone stores either all of them or none; a browser or an iPhone may store only some. */
  setAll(values: Readonly<Record<string, string>>): Promise<void>;
}
