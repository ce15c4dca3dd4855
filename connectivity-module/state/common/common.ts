import type { AppStateName } from "#/platform/appState/contract";
import type { Position } from "#/platform/location/contract";

import type { ModuleTextKey } from "../../host/texts";
import type { MessageBanner, MessageModal, TextModal } from "../../vocabulary/messages";
import type { ModuleParams, ModuleRoute } from "../../vocabulary/routes";
import type { BleState } from "../../vocabulary/tools";
import { action } from "../action";
import type { LocationPermission, PermissionResult } from "../environment";
import type { ModuleAction } from "../rootState";

/** State that isn't about a single tool: the phone, the messages, and what is open in the list of tools. */
export interface CommonState {
  isBLEAdapterOn: boolean;
  /** Whether the phone has told yet if Bluetooth is on. */
  bluetoothChecked?: boolean;
  locationAvailable: boolean;
  locationChecked: boolean;
  fineLocationPermission: PermissionResult;
  coarseLocationPermission: PermissionResult;
  blePermission: PermissionResult;
  requestingLocationPermission?: boolean;
  requestingBLEPermission?: boolean;
  appState: AppStateName;
  /** Whether the tools' cloud answers. */
  reachability: { connectionType: "unknown"; isConnected: boolean };

  messageBanner?: MessageBanner;
  /** The modal that is shown now. */
  messageModal?: MessageModal;
  /** The modals that wait. The last one is shown next. */
  messageModalQ: readonly MessageModal[];
  loadingModal?: ModuleTextKey;

  openedMenuDeviceId?: string;
  confirmRemoveDevice?: string;
  confirmDeleteAlert?: string;
  lastRoute?: string;
  /** Opened from the host's login page: the member counts as logged out. */
  allowLogin?: boolean;
  /** The phone's last known position. */
  geolocation?: Position;
  /** The member's entry in a service crew: empty before the check, undefined if the check failed. */
  userInfo?: { trloUserId?: string };
  /** Tools whose lock an administrator has disabled; undefined until the list is fetched. */
  lockDisabledTools?: readonly { ptId: string }[];
  _status?: {
    checkingServiceCrewPermission?: boolean;
    checkingBLEPermission?: boolean;
    checkingLocationPermission?: boolean;
    currentLandingPageTab?: "ble" | "nfc";
    preCheckForAction?: boolean;
  };
}

/** What is checked before an action. */
export interface PrecheckConfig {
  /** True by default. */
  checkLogin?: boolean;
  /** True by default. */
  checkNetwork?: boolean;
  /** Refuses the action if an administrator has disabled the lock of the tool with this `ptId`. */
  checkToolLockAdmin?: { id?: string };
}

export interface PrecheckForAction {
  type: "PRE_CHECK_FOR_ACTION";
  successAction: ModuleAction;
  failedAction?: ModuleAction;
  config?: PrecheckConfig;
}

/** A page to open, with its parameters. */
export type PageRequest = {
  [Name in ModuleRoute]: {
    type: "NAVIGATE_TO_PAGE";
    routeName: Name;
    params: ModuleParams[Name];
    replaceToPage?: boolean;
  };
}[ModuleRoute];

const displayMessageModal = (message: MessageModal, isPriorityDisplay?: boolean) =>
  action("DISPLAY_MESSAGE_MODAL", { message, isPriorityDisplay });

export const commonActions = {
  enterConnectivity: (allowLogin?: boolean) => action("ENTER_CONNECTIVITY", { allowLogin }),
  leaveConnectivity: () => action("LEAVE_CONNECTIVITY"),
  navigateToPage: <Name extends ModuleRoute>(
    routeName: Name,
    params: ModuleParams[Name],
    replaceToPage?: boolean,
  ) => ({ type: "NAVIGATE_TO_PAGE", routeName, params, replaceToPage }) as PageRequest,
  /** `isClear`: closes the banner, the menu and the question of the previous page. */
  setRoute: (lastRoute: string | undefined, isClear: boolean) =>
    action("SET_ROUTERS", { lastRoute, isClear }),
  openAppSetting: () => action("OPEN_APP_SETTING"),

  /** Opens the tool's menu, or closes it if it is open. Null closes any open menu. */
  clickDeviceMenu: (id: string | null) => action("CLICK_DEVICE_MENU", { id }),
  confirmRemoveDevice: (id: string | null) => action("CONFIRM_REMOVE_DEVICE", { id }),
  confirmDeleteAlert: (id: string | null) => action("CONFIRM_DELETE_ALERT", { id }),

  displayMessageBanner: (messageBanner: MessageBanner) =>
    action("DISPLAY_MESSAGE_BANNER", { messageBanner }),
  clearMessageBanner: () => action("CLEAR_MESSAGE_BANNER"),
  /** With priority, the modal is shown at once, and the current one goes back to the queue. */
  displayMessageModal,
  sendModalMessage: (
    type: TextModal["type"],
    title: string,
    body: string,
    image?: TextModal["image"],
  ) => displayMessageModal({ type, title, body, image }),
  sendModalMessageId: (modalId: NonNullable<MessageModal["modalId"]>) =>
    displayMessageModal({ modalId }),
  clearMessageModal: () => action("CLEAR_MESSAGE_MODAL"),
  processModalMessage: () => action("PROCESS_MODAL_MESSAGE"),
  /** Cannot be closed by the member: whoever shows it must clear it. */
  displayLoadingModal: (message: ModuleTextKey) => action("DISPLAY_LOADING_MODAL", { message }),
  clearLoadingModal: () => action("CLEAR_LOADING_MODAL"),

  checkBluetoothAvailabilityResult: (result: boolean) =>
    action("CHECK_BLUETOOTH_AVAILABILITY_RESULT", { result }),
  bleAdapterStateChanged: (bleAdapterState: BleState) =>
    action("BLE_ADAPTER_STATE_CHANGED", { bleAdapterState }),
  switchBleAdapterState: (toOn: boolean) => action("SWITCH_BLE_ADAPTER_STATE", { toOn }),
  checkLocationAvailabilityResult: (result: boolean) =>
    action("CHECK_LOCATION_AVAILABILITY_RESULT", { result }),
  locationAvailabilityChanged: (locationAvailability: boolean) =>
    action("LOCATION_AVAILABILITY_CHANGED", { locationAvailability }),
  checkLocationPermissionResult: (results: LocationPermission) =>
    action("CHECK_LOCATION_PERMISSION_RESULT", { results }),
  requestLocationPermission: () => action("REQUEST_LOCATION_PERMISSION"),
  requestLocationPermissionResult: (results: LocationPermission) =>
    action("REQUEST_LOCATION_PERMISSION_RESULT", { results }),
  checkBLEPermissionResult: (result: PermissionResult) =>
    action("CHECK_ANDROID_BLE_PERMISSION_RESULT", { result }),
  requestBLEPermission: () => action("REQUEST_ANDROID_BLE_PERMISSION"),
  requestBLEPermissionResult: (result: PermissionResult) =>
    action("REQUEST_ANDROID_BLE_PERMISSION_RESULT", { result }),
  updateAppState: (state: AppStateName) => action("UPDATE_APP_STATE", { state }),
  updateReachabilityState: (state: boolean) => action("UPDATE_REACHABILITY", { state }),
  checkServiceCrewPermissionResult: (result: { trloUserId?: string } | null) =>
    action("CHECK_SERVICE_CREW_PERMISSION_RESULT", { result }),
  observeGeolocation: () => action("OBSERVE_GEOLOCATION"),
  stopObserveGeolocation: () => action("STOP_OBSERVE_GEOLOCATION"),
  /** Null if the phone could not find its position. */
  updateGeolocation: (geolocation: Position | null) =>
    action("UPDATE_GEOLOCATION", { geolocation }),
  updateGPSGeolocation: (geolocation: Position) =>
    action("UPDATE_GPS_GEOLOCATION", { geolocation }),

  precheckForActionStart: () => action("PRE_CHECK_FOR_ACTION_START"),
  precheckForActionEnd: () => action("PRE_CHECK_FOR_ACTION_END"),
  getLockDisabledToolsSuccessful: (lockDisabledTools?: readonly { ptId: string }[]) =>
    action("GET_LOCK_DISABLED_TOOLS_SUCCESSFUL", { lockDisabledTools }),
  triggerHiddenHostAppInformation: () => action("TRIGGER_HIDDEN_HOST_APP_INFORMATION"),
};

/** Sends `successAction` if the checks of `config` pass. If not, tells the member why, and sends `failedAction`. */
export const precheckForAction = (
  successAction: ModuleAction,
  failedAction?: ModuleAction,
  config?: PrecheckConfig,
): PrecheckForAction => ({ type: "PRE_CHECK_FOR_ACTION", successAction, failedAction, config });
