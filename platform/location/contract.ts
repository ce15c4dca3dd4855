export interface Position {
  latitude: number;
  longitude: number;
  /** In metres. */
  accuracy: number | null;
  /** When the position was measured, in milliseconds. */
  time: number;
}

export interface Location {
  /**
   * Measures the position once. `coarse` is less precise, but quicker and easier on the battery. Rejects with
   * `PositionError`. Request the permission first.
   */
  current(options: { timeoutMs: number; coarse?: boolean }): Promise<Position>;
  /** The phone's own switch for location services. */
  isEnabled(): Promise<boolean>;
  /** Calls the listener whenever the switch changes; returns the unsubscribe function. */
  watchEnabled(changed: (enabled: boolean) => void): () => void;
  /** While the switch is off, the phone denies everybody the permission: if you need both, ask for the switch first. */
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
