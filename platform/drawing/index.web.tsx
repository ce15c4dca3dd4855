import type { CSSProperties } from "react";
import { StyleSheet } from "react-native";

import type { PathProps, SvgProps } from "./contract";

// Browsers draw these themselves; the package that does it on the phone would weigh on the first page.
export function Svg({ style, ...drawing }: SvgProps) {
  return (
    <svg {...drawing} style={{ flexShrink: 0, ...(StyleSheet.flatten(style) as CSSProperties) }} />
  );
}

export const Path = (props: PathProps) => <path {...props} />;
