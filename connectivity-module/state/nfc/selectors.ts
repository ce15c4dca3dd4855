import type { ConnectivityRootState } from "../rootState";

type State = ConnectivityRootState;

export const isChecking = ({ connectivity }: State) => connectivity.nfc.checking;
export const isSupported = ({ connectivity }: State) => connectivity.nfc.supported;
export const isEnabled = ({ connectivity }: State) => connectivity.nfc.enabled;
export const isTapping = ({ connectivity }: State) => connectivity.nfc.tapping;
export const isOperating = ({ connectivity }: State) => connectivity.nfc.operating;
export const isTapModalVisible = ({ connectivity }: State) => connectivity.nfc.isTapModalVisible;
export const isStatusModalVisible = ({ connectivity }: State) =>
  connectivity.nfc.isStatusModalVisible;
export const isResolvingNfcRepairedTool = ({ connectivity }: State) =>
  connectivity.nfc._status?.resolvingRepaired;
export const repairedToolSelections = ({ connectivity }: State) =>
  connectivity.nfc._status?.toolSelections;
