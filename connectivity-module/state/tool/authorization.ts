import type { RestrictionLevel } from "../../vocabulary/capabilityValues";
import { action } from "../action";
import type { ToolRequest } from "./requests";

/** How a tool lets this phone in. The `operationId` is that of the request that waits for it, if one does. */
export const authorizationActions = {
  /** Asks the member first. `needFeedback`: a banner tells when it has worked. */
  triggerAuthorize: (needFeedback?: boolean, firstAdd?: boolean, forOperation?: ToolRequest) =>
    action("device/TRIGGER_AUTHORIZE_APP", { needFeedback, firstAdd, forOperation }),
  authorizeApp: (operationId?: number) => action("device/AUTHORIZE_APP", { operationId }),
  cancelAuthorize: (operationId?: number) => action("device/CANCEL_AUTHORIZE_APP", { operationId }),
  appAuthorized: (toolPermission: RestrictionLevel, operationId?: number) =>
    action("device/AUTHORIZE_APP_SUCCESSFUL", { toolPermission, operationId }),
  appAuthorizeFailed: (error: unknown, operationId?: number) =>
    action("device/AUTHORIZE_APP_FAILED", { error, operationId }),
  clearAuthorizeError: () => action("device/CLEAR_AUTHORIZE_APP_ERROR"),
  authorizeCountdown: () => action("device/AUTHORIZE_APP_COUNTDOWN"),
  validateAuthorization: () => action("device/VALIDATE_AUTHORIZATION"),
  validateAuthorizationError: () => action("device/VALIDATE_AUTHORIZATION_FAILED"),
};
