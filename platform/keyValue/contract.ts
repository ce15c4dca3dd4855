/** Texts that outlive a restart. What must not be readable on the phone's disk goes through `secrets` first. */
export interface KeyValue {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}
