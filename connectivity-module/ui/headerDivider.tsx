import { memo } from "react";
import { Image } from "react-native";

import banner from "#/assets/images/banner.png";
import { scaleSizeH } from "#/platform/screen";

/** The coloured strip under a title bar. */
export const HeaderDivider = memo(() => (
  <Image source={banner} resizeMode="cover" style={{ width: "100%", height: scaleSizeH(8) }} />
));
