import { addToolsReducer } from "./addTools";
import { commonReducer } from "./common/commonReducer";
import { devicesReducer } from "./devices/devicesReducer";
import { iotSyncReducer } from "./iot/iotReducer";
import { journalReducer } from "./journal/journalReducer";
import { nfcReducer } from "./nfc/nfcReducer";
import { partReducers, sliceReducer } from "./reducers";
import type { ConnectivityRootState, ConnectivityState } from "./rootState";
import { scanReducer } from "./scan";
import { sharedReducer } from "./shared";
import { termsAndConditionsReducer } from "./termsAndConditions";
import { behaviorTrackingReducer } from "./tracking/trackingReducer";

const slices = partReducers<ConnectivityState>({
  termsAndConditions: termsAndConditionsReducer,
  scan: scanReducer,
  devices: devicesReducer,
  common: commonReducer,
  iot: iotSyncReducer,
  addToolsPage: addToolsReducer,
  tracking: behaviorTrackingReducer,
  shared: sharedReducer,
  nfc: nfcReducer,
  journal: journalReducer,
});

export const rootReducer = partReducers<ConnectivityRootState>({
  login: sliceReducer(
    {},
    {
      "external/LOGIN": (_login, { userInfo }) => userInfo,
      "external/LOGOUT": () => ({}),
    },
  ),
  region: sliceReducer("cn", {
    "external/SET_REGION": (region, { region: chosen }) => chosen || region,
  }),
  connectivity: (state, action) =>
    state && action.type === "persist/REHYDRATE"
      ? { ...state, ...action.slices }
      : slices(state, action),
});
