/** One measured value. */
export interface Figure {
  name: string;
  value: number;
  unit: string;
  /** What it should stay below. */
  goal?: number;
}
