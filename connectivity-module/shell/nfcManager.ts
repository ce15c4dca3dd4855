import { getConfig } from "../host/config";
import { PTNfcManager } from "../nfc/session/ptNfcManager";

/** The one manager of the app, over the phone's own reader. Programs that play a tool are for trying things out. */
export const nfcManager = PTNfcManager({
  tech: "dynamic",
  supportEmulator: () => getConfig().env !== "prod",
});
