import type { CSSProperties } from "react";
import { StyleSheet } from "react-native";

import type { PathProps, SvgProps } from "./contract";

// Browsers draw SVG themselves; the phone's package would slow down the first page.
export function Svg({ style, ...drawing }: SvgProps) {
  return (
    <svg {...drawing} style={{ flexShrink: 0, ...(StyleSheet.flatten(style) as CSSProperties) }} />
  );
}

export const Path = (props: PathProps) => <path {...props} />;
