import { Path, Svg } from "#/platform/drawing";

export interface LineDrawingProps {
  /** An SVG path in a box of 24 by 24. */
  lines: string;
  width: number;
  height: number;
  color: string;
}

/** An icon made of lines of the same width. */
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
