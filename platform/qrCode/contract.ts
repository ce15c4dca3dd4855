export interface QrCodeProps {
  text: string;
  /** Length of a side. */
  size: number;
  color?: string;
  backgroundColor?: string;
}
