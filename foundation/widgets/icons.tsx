import type { ComponentProps } from "react";
import Svg, { Path } from "react-native-svg";

type SvgProps = ComponentProps<typeof Svg>;

const icon = (viewBox: string, outline: string, size?: { width: number; height: number }) =>
  function Icon(props: SvgProps) {
    return (
      <Svg viewBox={viewBox} {...size} {...props}>
        <Path d={outline} />
      </Svg>
    );
  };

export const BackIcon = icon("0 0 192 192", "M121 36 61 96l60 60 11-11-49-49 49-49z");

export const SearchIcon = icon(
  "0 0 192 192",
  "M84 28a56 56 0 1 0 0 112a56 56 0 1 0 0-112zm0 12a44 44 0 1 1 0 88a44 44 0 1 1 0-88zM116 124l8-8 42 42-8 8z",
);

/** Always blue, whatever `fill` says. */
export function InfoIcon(props: SvgProps) {
  return (
    <Svg viewBox="0 0 55 54" width={55} height={54} {...props} fill="#005691">
      <Path d="M27.5 1a26 26 0 1 0 0 52a26 26 0 1 0 0-52zm0 1.8a24.2 24.2 0 1 1 0 48.4a24.2 24.2 0 1 1 0-48.4zM26 14.5h3v3.4h-3zM26.3 22h2.4v18h-2.4z" />
    </Svg>
  );
}

export const SuccessIcon = icon(
  "0 0 192 192",
  "M96 12a84 84 0 1 0 0 168a84 84 0 1 0 0-168zm0 6a78 78 0 1 1 0 156a78 78 0 1 1 0-156zM56 98l5-5 24 24 46-46 5 5-51 51z",
);

/** Stands where a member has no picture. */
export const UserIcon = icon(
  "0 0 192 192",
  "M96 32a36 36 0 1 0 0 72a36 36 0 1 0 0-72zm0 8a28 28 0 1 1 0 56a28 28 0 1 1 0-56zM36 160a60 60 0 0 1 120 0h-8a52 52 0 0 0-104 0z",
);
