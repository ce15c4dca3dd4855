import {
  catchError,
  concat,
  EMPTY,
  filter,
  map,
  merge,
  mergeMap,
  type Observable,
  of,
  timeout,
  timer,
} from "rxjs";

import { isRepairedPowerTool } from "#/connectivity-module/catalogue/toolMasterData";
import { Logger } from "#/connectivity-module/link/logger";
import { NFCErrorMsg, PTNfcSDKError } from "#/connectivity-module/nfc";

import { commonActions } from "../../common/common";
import { lookupDevice, myNFCDevice } from "../../devices/selectors";
import type { Environment } from "../../environment";
import { ofType } from "../../operators/ofType";
import { fireAndForget } from "../../operators/timing";
import type { ConnectivityRootState, Flow, ModuleAction } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";
import type { NfcToolData } from "../../tool/record";
import { failRequest, nfcActions, nfcTapFailed, type TapRequest } from "../nfc";
import { isTapModalVisible, isTapping } from "../selectors";
import { serveTool } from "./serveTool";
import { bannerText, kindOf } from "./tapMessages";

/** If an iPhone doesn't report that its NFC sheet has closed, new taps are allowed after this time. */
const sheetClosesWithinMs = 3000;

function succeed(
  request: TapRequest,
  device: NfcToolData,
  state: ConnectivityRootState,
  { now, scheduler }: Environment,
): Observable<ModuleAction> {
  const tapped = nfcActions.nfcTapSuccessful(device.uid);
  // Sent a moment later, so that its listeners find the store up to date.
  const later = (action?: ModuleAction) =>
    action ? timer(10, scheduler).pipe(map(() => action)) : EMPTY;

  if (request.type === "nfc/NFC_TOOL_WRITE_CHECKED") {
    const { caps, successAction } = request;
    const stamped = successAction && { ...successAction, timestamp: now().getTime() };
    return merge(of(tapped, nfcActions.nfcToolWriteSuccessful(device, caps)), later(stamped));
  }
  const { id, baretoolNumber } = device;
  const isKnown = myNFCDevice(state).some((tool) => tool.id === id);
  if (isRepairedPowerTool(baretoolNumber) && !isKnown)
    return of(tapped, nfcActions.resolveNfcRepairedDevice(device));
  return merge(
    of(tapped, nfcActions.nfcToolReadSuccessful(device)),
    request.uid === undefined ? of(commonActions.navigateToPage("toolDetailsPage", { id })) : EMPTY,
    later(request.successAction),
  );
}

/** Handles a request that comes while another one is open. A read is ignored, a write fails. */
function drop(request: TapRequest, open: TapRequest): ModuleAction[] {
  if (request.type === "nfc/TOOL_READ") return [];
  const isOfSameTool = open.type === "nfc/NFC_TOOL_WRITE_CHECKED" && open.id === request.id;
  // If the open request writes to the same tool, that write is still running, and the tool stays marked as writing.
  return failRequest(request).filter(
    ({ type }) => !(isOfSameTool && type === "nfc/NFC_TOOL_WRITE_FAILED"),
  );
}

/** Carries out reads and writes: one tap for each, and one at a time. */
export const tapTools: Flow = (action$, state$, environment) => {
  const { nfcSdkRx, I18n } = environment;
  // The store can't tell whether a tap is open: a second request may come in the same turn, before the store has
  // changed.
  let open: TapRequest | undefined;
  const end = () => {
    open = undefined;
    nfcSdkRx.endRequest();
  };
  // Nothing else closes the prompt before the tap has ended.
  const isCancelled = () => !isTapModalVisible(state$.value);

  const fail = (request: TapRequest, error: unknown): ModuleAction[] => {
    const isRead = request.type === "nfc/TOOL_READ";
    Logger.warn(isRead ? "nfcToolReadEpic Error: " : "nfcToolWriteEpic Error: ", error);
    // If the member cancels during a transfer, the error is that of a lost tool. Report the cancelling instead.
    const reason = isCancelled() ? new PTNfcSDKError(NFCErrorMsg.UserCancel, error) : error;
    // An iPhone shows the reason in its NFC sheet. Ending the request at once would close the sheet without it.
    if (kindOf(reason) === NFCErrorMsg.UserCancel) end();
    else
      nfcSdkRx
        .invalidateRequest(I18n.tc(bannerText(reason)))
        .pipe(timeout(sheetClosesWithinMs))
        .subscribe({ complete: end, error: end });
    return [nfcTapFailed(request.uid, reason, request), ...failRequest(request)];
  };

  return action$.pipe(
    ofType("nfc/TOOL_READ", "nfc/NFC_TOOL_WRITE_CHECKED"),
    mergeMap((request) => {
      if (open) return drop(request, open);
      open = request;
      const writtenId = request.type === "nfc/TOOL_READ" ? undefined : request.id;
      const written = writtenId ? lookupDevice(writtenId, state$.value) : undefined;
      return concat(
        of(nfcActions.nfcTapStart()),
        serveTool(request, written, isCancelled, environment).pipe(
          mergeMap((news) => {
            if (news === "found") return of(nfcActions.nfcRequestStart(writtenId));
            const { device, isDone } = news;
            if (!isDone)
              return of(
                deviceActions.deviceDataLogsForCapabilitiesReadSuccessful(device)(
                  device.capabilities,
                ),
              );
            end();
            return succeed(request, device, state$.value, environment);
          }),
          catchError((error: unknown) => fail(request, error)),
        ),
      );
    }),
  );
};

/** Ends only the phone's request. The tap then fails, and that failure updates the store. */
export const cancelTap: Flow = (action$, state$, { nfcSdkRx }) =>
  action$.pipe(
    ofType("nfc/TAP_CANCEL", "LEAVE_CONNECTIVITY"),
    filter(() => Boolean(isTapping(state$.value))),
    fireAndForget(() => void nfcSdkRx.endRequest()),
  );
