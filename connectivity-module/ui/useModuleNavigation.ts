import {
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from "@react-navigation/native";

import type { ModuleNavigation, ModuleParams, ModuleRoute } from "../vocabulary/routes";

/** The way from this page to the module's others. */
export const useModuleNavigation = () => useNavigation<ModuleNavigation>();

/** What this page was opened with: `useModuleParams<"toolDetailsPage">()`. */
export const useModuleParams = <Name extends ModuleRoute = never>(): ModuleParams[Name] =>
  useRoute<RouteProp<ParamListBase> & { params: ModuleParams[Name] }>().params;
