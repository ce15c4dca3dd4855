import NativeSvg, { Path as NativePath } from "react-native-svg";

import type { PathProps, SvgProps } from "./contract";

export const Svg = (props: SvgProps) => <NativeSvg {...props} />;
export const Path = (props: PathProps) => <NativePath {...props} />;
