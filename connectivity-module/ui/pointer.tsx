import { sizes } from "#/platform/sizes";

import { TavikICTriangle } from "./drawnIcons";
import { TrlonIconSize } from "./looks";

const { width, height } = sizes.pointer;

/** The triangle with which menus and bubbles point to an icon. */
export const Pointer = ({ color }: { color: string }) => (
  <TavikICTriangle size={TrlonIconSize.custom(width)} height={height} color={color} />
);
