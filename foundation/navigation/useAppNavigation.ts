import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from "@react-navigation/native";

import type { Pages, Rest, RouteName, RouteParams } from "./routeParams";

/** Leads from page to page. The table `routeParams` says which there are and what each is opened with. */
export interface AppNavigation<Own extends RouteName = never> extends Pick<
  NavigationProp<ParamListBase>,
  "addListener" | "canGoBack" | "dispatch" | "getState" | "goBack" | "isFocused"
> {
  /** Opens a page or tab, or goes back to it when it is open already. Parameters then replace all that it had. */
  navigate<Name extends keyof Pages>(name: Name, ...params: Rest<Name>): void;
  /** Opens a page even when it is open already. */
  push<Name extends RouteName>(name: Name, ...params: Rest<Name>): void;
  /** Opens a page in the place of this one. */
  replace<Name extends RouteName>(name: Name, ...params: Rest<Name>): void;
  /** Goes back to a page that is open already. It keeps its parameters but for those that change. */
  returnTo<Name extends RouteName>(name: Name, change?: Partial<RouteParams[Name]>): void;
  /** Changes parameters of this page. */
  setParams(change: Partial<RouteParams[Own]>): void;
}

/** The way from this screen to others. `Own` is its own route, which only `setParams` needs. */
export const useAppNavigation = <Own extends RouteName = never>() =>
  useNavigation<AppNavigation<Own>>();

/** What this screen was opened with: `useRouteParams<"clause">()`. */
export const useRouteParams = <Name extends keyof Pages = never>(): Pages[Name] =>
  useRoute<RouteProp<ParamListBase> & { params: Pages[Name] }>().params;
