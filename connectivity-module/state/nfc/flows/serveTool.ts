import { map, mergeMap, Observable } from "rxjs";

import { isSupportedPowerTool } from "#/connectivity-module/host/supportedTools";
import {
  NFCErrorMsg,
  PTNfcSDKError,
  type TagSession,
  toPowerToolData,
  type ToolValues,
} from "#/connectivity-module/nfc";
import type { CapabilityName } from "#/connectivity-module/vocabulary/nfcCapabilities";

import type { Environment } from "../../environment";
import type { DeviceRecord, NfcToolData } from "../../tool/record";
import { mergeValues } from "../mergeValues";
import type { TapRequest } from "../nfc";
import { isServicedUnnoticed } from "../serviceReminder";

/** What tells tools apart. */
const identity: readonly CapabilityName[] = ["BASIC_INFO", "ELO", "PTID"];

/** An empty list reads everything. */
function namesToRead(request: TapRequest): readonly CapabilityName[] {
  if (request.type === "nfc/TOOL_READ")
    return request.caps.length > 0 ? [...request.caps, ...identity] : [];
  const { caps, refreshCapsBefore = [] } = request;
  const names =
    refreshCapsBefore.length > 0 ? refreshCapsBefore : (Object.keys(caps) as CapabilityName[]);
  return [...names, ...identity];
}

/**
 * Reads the tool and writes the requested settings. Returns the tool's data as it is afterwards; if the write fails,
 * `tellHeld` gets that data, unless the tool is gone.
 */
async function serve(
  tool: TagSession,
  request: TapRequest,
  known: DeviceRecord | undefined,
  isCancelled: () => boolean,
  tellHeld: (device: NfcToolData) => void,
): Promise<NfcToolData> {
  // Earlier versions of the app kept the phone's own spelling, in capitals.
  if (request.uid !== undefined && request.uid.toLowerCase() !== tool.id)
    throw new PTNfcSDKError(NFCErrorMsg.WrongTag);
  const names = namesToRead(request);
  const values = await tool.read(...names);
  if (isCancelled()) throw new PTNfcSDKError(NFCErrorMsg.UserCancel);

  const recordOf = (held: ToolValues) => toPowerToolData(held, tool.id, tool.capabilities);
  const device = recordOf(values);
  if (!isSupportedPowerTool(device.eloNumber, device.baretoolNumber))
    throw new PTNfcSDKError(NFCErrorMsg.UnsupportedTool);
  if (request.type === "nfc/TOOL_READ") return device;

  const { caps, expectedCaps = caps } = request;
  const isReset = caps.SERVICE_REMINDER_SETTINGS?.serviceReminderCommand === 1;
  try {
    if (!isReset || !isServicedUnnoticed(values, known?.serviceRecords)) await tool.write(caps);
  } catch (error) {
    // The tool may have refused one setting and taken the others.
    await tool.read(...names).then(
      (held) => tellHeld(recordOf(held)),
      () => {},
    );
    throw error;
  }
  return recordOf(mergeValues(values, expectedCaps) as ToolValues);
}

/**
 * Waits for a tool and serves it. Tells first that a tag is there, then what the tool holds, and whether all is done.
 * `known` is the record of the tool that is to be written.
 */
export const serveTool = (
  request: TapRequest,
  known: DeviceRecord | undefined,
  isCancelled: () => boolean,
  { nfcSdkRx, I18n: { tc } }: Environment,
) =>
  new Observable<"found" | { device: NfcToolData; isDone: boolean }>((subscriber) =>
    nfcSdkRx
      .startRequest(tc("modal.nfc.readyToTap.iOS"), () => {
        nfcSdkRx.setRequestMessage(tc("modal.nfc.startToTap.iOS"));
        subscriber.next("found");
      })
      .pipe(
        mergeMap((tool) =>
          serve(tool, request, known, isCancelled, (device) =>
            subscriber.next({ device, isDone: false }),
          ),
        ),
        map((device) => ({ device, isDone: true })),
      )
      .subscribe(subscriber),
  );
