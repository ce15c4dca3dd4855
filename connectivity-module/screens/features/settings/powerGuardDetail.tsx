import { isPowerGuardOn } from "#/connectivity-module/state/nfc/toolSwitches";

import { nfcSwitchScreen } from "./nfcSwitchScreen";

export default nfcSwitchScreen({
  page: "PowerGuardPage",
  texts: "powerGuard",
  isOn: isPowerGuardOn,
  change: "switchPowerGuard",
});
