import { isKickbackControlOn } from "#/connectivity-module/state/nfc/toolSwitches";

import { nfcSwitchScreen } from "./nfcSwitchScreen";

export default nfcSwitchScreen({
  page: "KickbackControlPage",
  texts: "kickbackControl",
  isOn: isKickbackControlOn,
  change: "switchKickbackControl",
});
