import { LineDrawing } from "./lineDrawing";

/** A cordless drill that sends. */
export const connectedTool =
  "M18.5 5.5H9V11H18.5ZM18.5 8.25H22M14 11L15 16.5M9.5 11V16.5M16.5 16.5H8.5V20.5H16.5ZM6.2 5.6A4 4 0 0 0 6.2 10.9M3.7 3.4A7.3 7.3 0 0 0 3.7 13.1";

/** The sign of the connected tools, in any colour. */
export const ConnectivityIcon = (look: { width: number; height: number; color: string }) => (
  <LineDrawing lines={connectedTool} {...look} />
);
