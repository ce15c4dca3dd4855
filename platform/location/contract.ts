export interface Position {
  latitude: number;
  longitude: number;
  /** In metres. */
  accuracy: number | null;
  /** When the phone was there, in milliseconds. */
  time: number;
}

export interface Location {
  /**
   * One fresh fix, precise unless it may be coarse, which is quicker and spares the battery. Rejects with
   * `PositionError`. Ask for the permission first.
   */
  current(options: { timeoutMs: number; coarse?: boolean }): Promise<Position>;
  /** The phone's own location switch. */
  isEnabled(): Promise<boolean>;
  /** Tells every change of the switch; returns what ends that. */
  watchEnabled(changed: (enabled: boolean) => void): () => void;
  /** While the switch is off, the phone grants nobody the permission: who needs both begins with the switch. */
  readonly switchComesFirst: boolean;
}

export const positionErrorCodes = { refused: 1, unavailable: 2, timeout: 3 } as const;

export class PositionError extends Error {
  override name = "PositionError";
  constructor(
    readonly code: (typeof positionErrorCodes)[keyof typeof positionErrorCodes],
    message: string,
  ) {
    super(message);
  }
}
