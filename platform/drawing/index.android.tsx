import type { ComponentType } from "react";
import NativeSvg, { Path as NativePath } from "react-native-svg";

import type { PathProps, SvgProps } from "./contract";

export const Svg: ComponentType<SvgProps> = NativeSvg;
export const Path: ComponentType<PathProps> = NativePath;
