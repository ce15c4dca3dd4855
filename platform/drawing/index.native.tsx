// The package's index would also load all its other shapes before the first page.
import NativePath from "react-native-svg/src/elements/Path";
import NativeSvg from "react-native-svg/src/elements/Svg";

import type { PathProps, SvgProps } from "./contract";

export const Svg = (props: SvgProps) => <NativeSvg {...props} />;
export const Path = (props: PathProps) => <NativePath {...props} />;
