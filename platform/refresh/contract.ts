import type { RefreshControlProps } from "react-native";

/** The `refreshControl` of a list or scroll view, with the props of React Native's own. */
export type PullToRefreshProps = Pick<
  RefreshControlProps,
  "refreshing" | "onRefresh" | "colors" | "tintColor" | "progressViewOffset" | "style" | "children"
>;
