export interface Random {
  /** Cryptographically secure. */
  bytes(count: number): Uint8Array;
  uuid(): string;
}
