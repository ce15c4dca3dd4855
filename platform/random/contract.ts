export interface Random {
  /** Fit for keys. */
  bytes(count: number): Uint8Array;
  uuid(): string;
}
