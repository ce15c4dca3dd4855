import { map, mergeMap } from "rxjs";

import type { ModuleTextKey } from "#/connectivity-module/host/texts";
import { NFCErrorMsg, PTNfcSDKError } from "#/connectivity-module/nfc";

import { commonActions } from "../../common/common";
import { failureBanner } from "../../common/failureBanner";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { nfcActions } from "../nfc";

const { displayMessageBanner, sendModalMessage } = commonActions;

/** The reason why a tap failed, or `undefined` if the error doesn't come from NFC. */
export const kindOf = (error: unknown): string | undefined =>
  error instanceof PTNfcSDKError ? error.message : undefined;

const advice = new Map<string | undefined, ModuleTextKey>([
  [NFCErrorMsg.PowerOff, "messageBanner.nfc.error.toolPoweredOff"],
  [NFCErrorMsg.WrongTag, "messageBanner.nfc.error.differentTool"],
  [NFCErrorMsg.UnsupportedProtocol, "messageBanner.nfc.error.unsupportedTool"],
  [NFCErrorMsg.UnsupportedTool, "messageBanner.nfc.error.unsupportedTool"],
  [NFCErrorMsg.UnsupportedTag, "messageBanner.nfc.error.unsupportedHardware"],
]);

export const bannerText = (error: unknown): ModuleTextKey =>
  advice.get(kindOf(error)) ?? "messageBanner.nfc.error.default";

/** Tells why a tap has failed, unless the member has ended it. */
export const tellFailedTap: Flow = (action$, _state$, { I18n }) =>
  action$.pipe(
    ofType("nfc/TAP_FAILED"),
    mergeMap(({ error }) => {
      const kind = kindOf(error);
      if (kind === NFCErrorMsg.UserCancel) return [];
      if (kind === NFCErrorMsg.RadioDisabled) return [nfcActions.displayNFCEnabledModal()];
      return [
        failureBanner(I18n, bannerText(error)),
        sendModalMessage(
          "error",
          I18n.tc("modal.nfc.requestFailed.title"),
          I18n.tc(advice.get(kind) ?? "modal.nfc.requestFailed.content"),
        ),
      ];
    }),
  );

export const tellSuccess: Flow = (action$, _state$, { I18n: { tc } }) =>
  action$.pipe(
    ofType("nfc/TOOL_READ_SUCCESSFUL", "nfc/TOOL_WRITE_SUCCESSFUL"),
    map(() =>
      displayMessageBanner({
        message: tc("messageBanner.nfc.readSuccess"),
        type: "success",
        timeout: 3000,
      }),
    ),
  );
