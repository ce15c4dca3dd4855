import { vectors } from "#/assets/icons/vectors";
import { colors } from "#/common/looks/colors";
import { Path, Svg } from "#/platform/drawing";
import type { SvgProps } from "#/platform/drawing/contract";

type IconProps = Omit<SvgProps, "viewBox">;

const icon = ({ viewBox, d }: { viewBox: string; d: string }) =>
  function Icon(props: IconProps) {
    return (
      <Svg viewBox={viewBox} {...props}>
        <Path d={d} />
      </Svg>
    );
  };

export const BackIcon = icon(vectors.back);
export const CloseIcon = icon(vectors.close);
export const SearchIcon = icon(vectors.search);
export const CameraIcon = icon(vectors.camera);
export const ForwardIcon = icon(vectors.forward);
export const ScanHelpIcon = icon(vectors.scanHelp);
export const PlaceIcon = icon(vectors.place);
export const TorchIcon = icon(vectors.torch);
export const CopyIcon = icon(vectors.copy);
export const RefreshIcon = icon(vectors.refresh);
export const SuccessIcon = icon(vectors.success);
/** For members without a picture. */
export const UserIcon = icon(vectors.user);

const Info = icon(vectors.info);
/** Always blue, whatever `fill` says. */
export const InfoIcon = (props: IconProps) => (
  <Info width={55} height={54} {...props} fill={colors.primary} />
);
