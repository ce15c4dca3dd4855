import { Path, Svg } from "#/platform/drawing";

export interface LineDrawingProps {
  /** On a sheet of 24 by 24. */
  lines: string;
  width: number;
  height: number;
  color: string;
}

/** A pictogram drawn with one pen. */
export const LineDrawing = ({ lines, width, height, color }: LineDrawingProps) => (
  <Svg viewBox="0 0 24 24" width={width} height={height}>
    <Path
      d={lines}
      fill="none"
      stroke={color}
      strokeWidth={1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
