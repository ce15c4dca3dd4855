import { getConfig } from "../host/config";
import { PTNfcManager } from "../nfc/session/ptNfcManager";

/**
 * The app's only manager, for the phone's own NFC reader. Programs that emulate a tool are for testing, so production
 * does not accept them.
 */
export const nfcManager = PTNfcManager({
  tech: "dynamic",
  supportEmulator: () => getConfig().env !== "prod",
});
