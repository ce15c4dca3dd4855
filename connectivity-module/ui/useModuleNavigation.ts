import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from "@react-navigation/native";

import { host } from "../host/host";
import type { ModuleNavigation, ModuleParams, ModuleRoute } from "../vocabulary/routes";

/** Navigates to the module's other pages. `isFocused` tells whether this page is in front. */
export const useModuleNavigation = () =>
  useNavigation<ModuleNavigation & Pick<NavigationProp<ParamListBase>, "isFocused">>();

/** What this page was opened with: `useModuleParams<"toolDetailsPage">()`. */
export const useModuleParams = <Name extends ModuleRoute = never>(): ModuleParams[Name] =>
  useRoute<RouteProp<ParamListBase> & { params: ModuleParams[Name] }>().params;

/** The page of the host that holds the module. It knows the host's other pages, and whether it is in front itself. */
export const useHostPage = () => useNavigation().getParent<NavigationProp<ParamListBase>>();

/** Leads out of the module, to the host's page on which members log in. */
export function useHostLogin() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return (params?: object) => navigation.navigate(host.loginPage, params);
}
