import { combineFlows } from "../operators/combineFlows";
import { followAppState } from "./flows/appState";
import { checkBluetooth, followBluetooth, switchBluetooth } from "./flows/bluetooth";
import { showConnecting } from "./flows/connecting";
import { checkHostOptions, showHostOptions } from "./flows/hostOptions";
import { checkLocation, followLocation } from "./flows/location";
import { checkServiceCrew, fetchLockDisabledTools } from "./flows/memberRights";
import { showNextModal } from "./flows/modals";
import { clearOnPageChange, openPage } from "./flows/navigation";
import { askForNewTaps } from "./flows/nfcFreshness";
import {
  askForBluetooth,
  askForLocation,
  checkBluetoothPermission,
  checkLocationPermission,
  openAppSettings,
} from "./flows/permissions";
import { decideOnPosition, pollPosition, refinePosition } from "./flows/position";
import { precheck } from "./flows/precheck";
import { followReachability } from "./flows/reachability";

/** The flows that aren't about single tools: for the phone, the cloud, messages and navigation. */
export const commonFlows = combineFlows(
  followAppState,
  checkBluetooth,
  followBluetooth,
  switchBluetooth,
  checkLocation,
  followLocation,
  checkLocationPermission,
  askForLocation,
  checkBluetoothPermission,
  askForBluetooth,
  openAppSettings,
  checkServiceCrew,
  fetchLockDisabledTools,
  followReachability,
  decideOnPosition,
  pollPosition,
  refinePosition,
  askForNewTaps,
  showNextModal,
  showConnecting,
  openPage,
  clearOnPageChange,
  precheck,
  checkHostOptions,
  showHostOptions,
);
