import { NFCErrorMsg } from "../../nfc";
import type { NfcTapFailed } from "../nfc/nfc";
import type { DeviceRecord } from "../tool/record";

// What events tell besides their name. They are stored, so all of it must be plain data.

export const toDetail = (tool?: DeviceRecord) =>
  tool && {
    lastRecordedDatetime: tool.updatedDate,
    powerTool: {
      ptId: tool.ptId.toUpperCase(),
      eloNumber: tool.eloNumber,
      baretoolNumber: tool.baretoolNumber,
      serialNumber: tool.serialNumber,
      uuid: tool.capabilities.TOOL_IDENTITY_UUID?.value,
      lastSeenDateTime: tool.lastSeenDate,
    },
  };

interface ErrorRecord {
  message?: string;
  code?: number | string;
  cause?: ErrorRecord;
  stack?: string;
}

/** An error keeps nothing of itself when it is turned into JSON. */
export function stringifyError(error: unknown): ErrorRecord {
  if (typeof error === "string") return { message: error };
  const { message, code, cause, stack } = (error ?? {}) as Omit<ErrorRecord, "cause"> & {
    cause?: unknown;
  };
  return {
    ...(message && { message }),
    ...(code && { code }),
    ...(cause ? { cause: stringifyError(cause) } : undefined),
    ...(stack && { stack }),
  };
}

export const stringifyActionWithError = <Action extends object>(action: Action) =>
  "error" in action && action.error ? { ...action, error: stringifyError(action.error) } : action;

const unknownCode = 255;

/** What went wrong with a tap, and what it was for. */
export function toErrorDetail(tool: DeviceRecord | undefined, { error, context }: NfcTapFailed) {
  const { message = NFCErrorMsg.UnknownError, code = unknownCode, cause } = stringifyError(error);
  return {
    ...toDetail(tool),
    error: {
      code,
      message,
      cause: cause?.message,
      context: {
        type: context.type === "nfc/TOOL_READ" ? context.type : "nfc/TOOL_WRITE",
        capabilities: context.caps,
        uid: context.uid,
        id: "id" in context ? context.id : undefined,
        ifSuccess: context.successAction,
      },
    },
  };
}
