import { permissions } from "../permissions";
import { permissionNames } from "../permissions/contract";
import type { Notifications } from "./contract";

export const notifications: Notifications = {
  // A browser shows no notifications for the app, so none is ever tapped.
  configure() {
    void permissions.request([permissionNames.notifications]);
    return () => undefined;
  },
};
