import type { ConnectivityRootState } from "../rootState";
import type { CommonState } from "./common";

type Read<Value> = (state: ConnectivityRootState) => Value;

const field =
  <Name extends keyof CommonState>(name: Name): Read<CommonState[Name]> =>
  ({ connectivity }) =>
    connectivity.common[name];

const status =
  <Name extends keyof NonNullable<CommonState["_status"]>>(name: Name) =>
  ({ connectivity }: ConnectivityRootState) =>
    connectivity.common._status?.[name];

export const trlonState: Read<ConnectivityRootState["connectivity"]> = (state) =>
  state.connectivity;

export const userAccessToken: Read<string | undefined> = ({ login }) => login.token;
export const isUserLoggedIn: Read<boolean> = (state) => Boolean(userAccessToken(state));
/** A member who came from the host's login page counts as logged out. */
export const loginState: Read<boolean> = (state) =>
  !state.connectivity.common.allowLogin && isUserLoggedIn(state);
export const userRegion: Read<string> = ({ region }) => region;

export const appState = field("appState");
export const isBLEAdapterOn = field("isBLEAdapterOn");
export const locationAvailable = field("locationAvailable");
/** False until the phone has told whether Bluetooth is on. */
export const isBluetoothOff: Read<boolean> = ({ connectivity: { common } }) =>
  Boolean(common.bluetoothChecked) && !common.isBLEAdapterOn;
export const isLocationOff: Read<boolean> = ({ connectivity: { common } }) =>
  common.locationChecked && !common.locationAvailable;
export const fineLocationPermission = field("fineLocationPermission");
export const coarseLocationPermission = field("coarseLocationPermission");
export const blePermission = field("blePermission");
export const requestingLocationPermission = field("requestingLocationPermission");
export const requestingBLEPermission = field("requestingBLEPermission");
export const isLocationPermissionGranted: Read<boolean> = (state) =>
  [fineLocationPermission(state), coarseLocationPermission(state)].includes("GRANTED");
export const isNetworkConnected: Read<boolean> = ({ connectivity }) =>
  connectivity.common.reachability.isConnected;
export const geolocationInfo = field("geolocation");

export const messageBanner = field("messageBanner");
export const selectModalMessage = field("messageModal");
/** The text of the loading modal, which also shows during a precheck. */
export const selectModalLoading: Read<CommonState["loadingModal"]> = ({ connectivity }) => {
  const { loadingModal, _status } = connectivity.common;
  return loadingModal ?? (_status?.preCheckForAction ? "modal.loading.default" : undefined);
};
export const openedMenuDeviceId = field("openedMenuDeviceId");
export const selectConfirmRemoveDevice = field("confirmRemoveDevice");
export const selectConfirmDeleteAlert = field("confirmDeleteAlert");
export const getLastRoute = field("lastRoute");

/** False only after a failed check, which only the service crews' app makes. */
export const serviceCrewPermission: Read<boolean> = ({ connectivity }) =>
  connectivity.common.userInfo !== undefined;
export const selectTrloUserId: Read<string | undefined> = ({ connectivity }) =>
  connectivity.common.userInfo?.trloUserId;
export const selectLockDisabledTools = field("lockDisabledTools");

export const checkingServiceCrewPermission = status("checkingServiceCrewPermission");
export const checkingBLEPermission = status("checkingBLEPermission");
export const checkingLocationPermission = status("checkingLocationPermission");
export const selectCurrentLandingPageTab = status("currentLandingPageTab");
