export interface QrCodeProps {
  text: string;
  /** The length of a side. */
  size: number;
  color?: string;
  backgroundColor?: string;
}
