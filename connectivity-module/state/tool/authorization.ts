import type { RestrictionLevel } from "../../vocabulary/capabilityValues";
import { action } from "../action";
import { reducerOf } from "../reducers";
import { countDown, withStatus } from "./changes";
import type { DeviceRecord } from "./record";
import type { ToolRequest } from "./requests";

/** How this phone gets access to a tool. `operationId` names the write or reset that waits for it, if any. */
export const authorizationActions = {
  /** Asks the member first. `needFeedback`: a banner confirms that the tool has given access. */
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

export const authorizationReducer = reducerOf<DeviceRecord>({
  "device/TRIGGER_AUTHORIZE_APP": (tool, { needFeedback, firstAdd, forOperation }) =>
    withStatus(tool, {
      authorizeConfirming: true,
      authorizeNeedFeedback: needFeedback,
      authorizeFirstAdd: firstAdd,
      authorizingFor: forOperation,
    }),
  "device/CANCEL_AUTHORIZE_APP": (tool) =>
    withStatus(tool, { authorizeConfirming: false, writingCapabilities: false }),
  "device/AUTHORIZE_APP": (tool) =>
    withStatus(tool, { authorizing: 10, authorizeConfirming: false }),
  "device/AUTHORIZE_APP_COUNTDOWN": (tool) =>
    withStatus(tool, { authorizing: countDown(tool._status?.authorizing) }),
  "device/AUTHORIZE_APP_SUCCESSFUL": (tool, { toolPermission }) => ({
    ...withStatus(tool, { authorizing: 0, validatingAuth: false, authorizeError: null }),
    toolPermission,
    authorized: true,
  }),
  "device/AUTHORIZE_APP_FAILED": (tool, { error }) =>
    withStatus(tool, { authorizing: 0, writingCapabilities: false, authorizeError: error }),
  "device/CLEAR_AUTHORIZE_APP_ERROR": (tool) => withStatus(tool, { authorizeError: null }),
  "device/VALIDATE_AUTHORIZATION": (tool) => withStatus(tool, { validatingAuth: true }),
  "device/VALIDATE_AUTHORIZATION_FAILED": (tool) => withStatus(tool, { validatingAuth: false }),
});
