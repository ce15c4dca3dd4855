import { createNavigationContainerRef, type ParamListBase } from "@react-navigation/native";

/** The root stack's handle for code that is no screen. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export const rootNavigation = {
  /** Does nothing before the container is ready. */
  navigate(name: string, params?: object): void {
    if (navigationRef.isReady()) navigationRef.navigate(name, params);
  },
};
