import { nfcDeviceReducer } from "../nfc/nfcDeviceReducer";
import type { ModuleAction } from "../rootState";
import { alertsReducer } from "./alerts";
import { appearanceReducer } from "./appearance";
import { authorizationReducer } from "./authorization";
import { connectionReducer } from "./connection";
import { readingReducer } from "./readings";
import type { DeviceRecord } from "./record";
import { requestReducer } from "./requests";
import { serviceReducer } from "./service";

const reducers = [
  connectionReducer,
  readingReducer,
  requestReducer,
  authorizationReducer,
  alertsReducer,
  appearanceReducer,
  serviceReducer,
  nfcDeviceReducer,
];

/** Applies an action to the record of the tool that it is about. */
export const deviceReducer = (tool: DeviceRecord, action: ModuleAction): DeviceRecord =>
  reducers.reduce((changed, reduce) => reduce(changed, action), tool);
