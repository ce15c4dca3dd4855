import { getToolSelections } from "../../catalogue/toolMasterData";
import { isSupportedPowerTool } from "../../host/supportedTools";
import { sliceReducer } from "../reducers";
import type { NfcState } from "./nfc";

const endTap = (state: NfcState): NfcState => ({
  ...state,
  tapping: false,
  operating: false,
  isTapModalVisible: false,
});
/** The tap itself goes on until its request has ended. */
const closePrompts = (state: NfcState): NfcState => ({
  ...state,
  isTapModalVisible: false,
  isStatusModalVisible: false,
});
const endChoice = (state: NfcState): NfcState => ({
  ...state,
  _status: { resolvingRepaired: false, toolSelections: [] },
});

export const nfcReducer = sliceReducer<NfcState>(
  {},
  {
    INIT_CONNECTIVITY: endTap,
    "nfc/STATUS_CHECK": (state) => ({ ...state, checking: true }),
    "nfc/STATUS_CHECK_SUCCESSFUL": (state, { result: { supported, enabled } }) => ({
      ...state,
      checking: false,
      supported,
      enabled,
    }),
    "nfc/STATUS_CHECK_FAILED": (state) => ({ ...state, checking: false }),
    DISPLAY_NFC_ENABLED_MODAL: (state) => ({ ...state, isStatusModalVisible: true }),

    "nfc/TAP_START": (state) => ({
      ...state,
      tapping: true,
      isTapModalVisible: true,
      isStatusModalVisible: false,
    }),
    "nfc/REQUEST_START": (state) => ({ ...state, operating: true }),
    "nfc/TAP_SUCCESSFUL": endTap,
    "nfc/TAP_FAILED": endTap,
    "nfc/TAP_CANCEL": closePrompts,
    LEAVE_CONNECTIVITY: closePrompts,

    "nfc/REPAIRED_DEVICE_TO_RESOLVE": (state, { device }) =>
      isSupportedPowerTool(device.eloNumber, device.baretoolNumber)
        ? {
            ...state,
            _status: {
              resolvingRepaired: true,
              toolSelections: getToolSelections(device.eloNumber).map((model) => ({
                ...device,
                ...model,
              })),
            },
          }
        : state,
    "nfc/REPAIRED_DEVICE_RESOLVED": endChoice,
    "nfc/REPAIRED_DEVICE_RESOLVE_CANCEL": endChoice,
    // The next member would be asked about a tool that they have not read.
    "external/LOGOUT": endChoice,
  },
);
