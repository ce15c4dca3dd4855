import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from "@react-navigation/native";

import type { Pages, Rest, RouteName, RouteParams } from "./routeParams";

/** Opens pages. The table `routeParams` lists them with their parameters. */
export interface AppNavigation<Own extends RouteName = never> extends Pick<
  NavigationProp<ParamListBase>,
  "addListener" | "canGoBack" | "dispatch" | "getState" | "goBack" | "isFocused"
> {
  /** Opens a page or tab, or goes back to it if it is already open. New parameters replace all of its old ones. */
  navigate<Name extends keyof Pages>(name: Name, ...params: Rest<Name>): void;
  /** Opens a page even when it is open already. */
  push<Name extends RouteName>(name: Name, ...params: Rest<Name>): void;
  /** Replaces this page by another one. */
  replace<Name extends RouteName>(name: Name, ...params: Rest<Name>): void;
  /** Goes back to an open page. It keeps its parameters, except for those in `change`. */
  returnTo<Name extends RouteName>(name: Name, change?: Partial<RouteParams[Name]>): void;
  /** Changes the parameters of this page. */
  setParams(change: Partial<RouteParams[Own]>): void;
}

/** The navigation of this screen. `Own` is its route, which only `setParams` needs. */
export const useAppNavigation = <Own extends RouteName = never>() =>
  useNavigation<AppNavigation<Own>>();

/** The parameters of this screen: `useRouteParams<"clause">()`. */
export const useRouteParams = <Name extends keyof Pages = never>(): Pages[Name] =>
  useRoute<RouteProp<ParamListBase> & { params: Pages[Name] }>().params;
