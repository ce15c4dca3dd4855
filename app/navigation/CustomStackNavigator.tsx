import { stackNavigatorWith } from "#/common/navigation/stackNavigator";

import { CustomRouter } from "./CustomRouter";

/** The platform's stack with this app's rules for what stays below a new screen. */
export const CustomStackNavigator = stackNavigatorWith(CustomRouter);
