import { RefreshControl } from "react-native";

import type { PullToRefreshProps } from "./contract";

export const PullToRefresh = (props: PullToRefreshProps) => <RefreshControl {...props} />;
