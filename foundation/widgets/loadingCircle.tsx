import { ActivityIndicator, type StyleProp, type ViewStyle } from "react-native";

import { colors } from "#/common/looks/colors";

import { I18n } from "../text/I18n";

/** Stands where a part of a page is still to come. `Loading` covers the whole page instead. */
export const LoadingCircle = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <ActivityIndicator
    aria-label={I18n.t("common.loading")}
    size="large"
    color={colors.primary}
    style={style}
  />
);
