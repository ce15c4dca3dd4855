import { isBuzzerSoundOn } from "#/connectivity-module/state/nfc/toolSwitches";

import { nfcSwitchScreen } from "./nfcSwitchScreen";

export default nfcSwitchScreen({
  page: "BuzzerSoundPage",
  texts: "buzzerSound",
  isOn: isBuzzerSoundOn,
  change: "switchBuzzerSound",
});
