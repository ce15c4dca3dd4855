import { appState } from "#/platform/appState";
import type { Position } from "#/platform/location/contract";

import { getConfig } from "../../host/config";
import { AppType } from "../../host/host";
import { isBLENeedLocation } from "../../host/permissions";
import { Logger } from "../../link/logger";
import { isSwitchedOn } from "../../vocabulary/tools";
import type { LocationPermission } from "../environment";
import { sliceReducer } from "../reducers";
import type { CommonState } from "./common";

/** None of this is saved across restarts. */
const firstCommonState: CommonState = {
  isBLEAdapterOn: false,
  locationAvailable: false,
  locationChecked: false,
  fineLocationPermission: "UNKNOWN",
  coarseLocationPermission: "UNKNOWN",
  blePermission: isBLENeedLocation() ? "GRANTED" : "UNKNOWN",
  appState: appState.current(),
  reachability: { connectionType: "unknown", isConnected: false },
  messageModalQ: [],
  userInfo: {},
};

const withStatus = (state: CommonState, status: CommonState["_status"]): CommonState => ({
  ...state,
  _status: { ...state._status, ...status },
});

const withPlaces = (state: CommonState, places: LocationPermission): CommonState => ({
  ...state,
  fineLocationPermission: places.fineLocation,
  coarseLocationPermission: places.coarseLocation,
});

const withPosition = (
  state: CommonState,
  { geolocation }: { geolocation: Position | null },
): CommonState => (geolocation ? { ...state, geolocation } : state);

export const commonReducer = sliceReducer<CommonState>(firstCommonState, {
  INIT_CONNECTIVITY: (state) =>
    withStatus(
      {
        ...state,
        loadingModal: undefined,
        requestingLocationPermission: false,
        requestingBLEPermission: false,
      },
      { preCheckForAction: false },
    ),
  ENTER_CONNECTIVITY: (state, { allowLogin }) => ({ ...state, allowLogin }),
  // The next visit's page reads this before `ENTER_CONNECTIVITY` sets it, and the member may have logged in by then.
  LEAVE_CONNECTIVITY: (state) => ({ ...state, allowLogin: undefined }),
  SET_ROUTERS: (state, { lastRoute, isClear }) => ({
    ...state,
    lastRoute,
    ...(isClear && {
      openedMenuDeviceId: undefined,
      messageBanner: undefined,
      confirmDeleteAlert: undefined,
    }),
  }),
  // These rights belong to the member who has logged out, and they alone were asked about the removal.
  "external/LOGOUT": (state) => ({
    ...state,
    confirmRemoveDevice: undefined,
    lockDisabledTools: undefined,
    userInfo: state.userInfo && {},
  }),

  CLICK_DEVICE_MENU: (state, { id }) => ({
    ...state,
    openedMenuDeviceId: id === state.openedMenuDeviceId ? undefined : (id ?? undefined),
  }),
  // Only connected tools have a menu. Left open, it would reappear with the next connection.
  "device/DISCONNECTED_FROM_DEVICE": (state, { id }) =>
    id === state.openedMenuDeviceId ? { ...state, openedMenuDeviceId: undefined } : state,
  CONFIRM_REMOVE_DEVICE: (state, { id }) => ({ ...state, confirmRemoveDevice: id ?? undefined }),
  CONFIRM_DELETE_ALERT: (state, { id }) => ({ ...state, confirmDeleteAlert: id ?? undefined }),

  DISPLAY_MESSAGE_BANNER: (state, { messageBanner }) => ({ ...state, messageBanner }),
  CLEAR_MESSAGE_BANNER: (state) => ({ ...state, messageBanner: undefined }),
  DISPLAY_MESSAGE_MODAL(state, { message, isPriorityDisplay }) {
    const { messageModal, messageModalQ } = state;
    if (!isPriorityDisplay) return { ...state, messageModalQ: [...messageModalQ, message] };
    const waiting = messageModal ? [...messageModalQ, messageModal] : messageModalQ;
    return { ...state, messageModal: message, messageModalQ: waiting };
  },
  CLEAR_MESSAGE_MODAL: (state) => ({ ...state, messageModal: undefined }),
  PROCESS_MODAL_MESSAGE: (state) =>
    state.messageModal
      ? state
      : {
          ...state,
          messageModal: state.messageModalQ.at(-1),
          messageModalQ: state.messageModalQ.slice(0, -1),
        },
  DISPLAY_LOADING_MODAL: (state, { message }) => ({ ...state, loadingModal: message }),
  CLEAR_LOADING_MODAL(state, action) {
    Logger.debug("CLEAR_LOADING_MODAL reducer", action);
    return { ...state, loadingModal: undefined };
  },

  CHECK_BLUETOOTH_AVAILABILITY_RESULT(state, { result }) {
    Logger.debug("CHECK_BLUETOOTH_AVAILABILITY_RESULT: ", result);
    return { ...state, isBLEAdapterOn: result, bluetoothChecked: true };
  },
  BLE_ADAPTER_STATE_CHANGED(state, { bleAdapterState }) {
    Logger.debug("BLE adapter is: ", bleAdapterState);
    return { ...state, isBLEAdapterOn: isSwitchedOn(bleAdapterState) ?? false };
  },
  LOCATION_AVAILABILITY_CHANGED(state, { locationAvailability }) {
    Logger.debug("Location Availability is: ", locationAvailability);
    return { ...state, locationAvailable: locationAvailability };
  },
  CHECK_LOCATION_AVAILABILITY_RESULT(state, { result }) {
    Logger.debug("CHECK_LOCATION_AVAILABILITY_RESULT: ", result);
    return { ...state, locationAvailable: result, locationChecked: true };
  },
  CHECK_LOCATION_PERMISSION_RESULT: (state, { results }) =>
    withStatus(withPlaces(state, results), { checkingLocationPermission: false }),
  REQUEST_LOCATION_PERMISSION: (state) => ({ ...state, requestingLocationPermission: true }),
  REQUEST_LOCATION_PERMISSION_RESULT: (state, { results }) => ({
    ...withPlaces(state, results),
    requestingLocationPermission: false,
  }),
  CHECK_ANDROID_BLE_PERMISSION_RESULT: (state, { result }) =>
    withStatus({ ...state, blePermission: result }, { checkingBLEPermission: false }),
  REQUEST_ANDROID_BLE_PERMISSION: (state) => ({ ...state, requestingBLEPermission: true }),
  REQUEST_ANDROID_BLE_PERMISSION_RESULT: (state, { result }) => ({
    ...state,
    requestingBLEPermission: false,
    blePermission: result,
  }),
  UPDATE_APP_STATE: (state, { state: appStateName }) => ({ ...state, appState: appStateName }),
  UPDATE_REACHABILITY: (state, { state: isConnected }) => ({
    ...state,
    reachability: { connectionType: "unknown", isConnected },
  }),
  CHECK_SERVICE_CREW_PERMISSION_RESULT: (state, { result }) =>
    withStatus(
      { ...state, userInfo: result ?? undefined },
      { checkingServiceCrewPermission: false },
    ),
  UPDATE_GEOLOCATION: withPosition,
  UPDATE_GPS_GEOLOCATION: withPosition,
  GET_LOCK_DISABLED_TOOLS_SUCCESSFUL: (state, { lockDisabledTools }) =>
    lockDisabledTools ? { ...state, lockDisabledTools } : state,
  PRE_CHECK_FOR_ACTION_START: (state) => withStatus(state, { preCheckForAction: true }),
  PRE_CHECK_FOR_ACTION_END: (state) => withStatus(state, { preCheckForAction: false }),

  "landingPage/MOUNT": (state) =>
    withStatus(state, {
      checkingServiceCrewPermission: getConfig().appType === AppType.SELLER_APP,
      checkingBLEPermission: true,
      checkingLocationPermission: true,
    }),
  "landing/BLE/Page/MOUNT": (state) => withStatus(state, { currentLandingPageTab: "ble" }),
  "landing/NFC/Page/MOUNT": (state) => withStatus(state, { currentLandingPageTab: "nfc" }),
});
