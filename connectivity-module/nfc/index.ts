// What most of the module uses of the NFC library.
export { createNfcSdkRx, type NfcSdkRx } from "./session/nfcSdkRx";
export { type PowerToolData, toPowerToolData } from "./session/powerToolData";
export type { TagSession } from "./session/tagSession";
export type { ToolValues } from "./tags/toolValues";

export { CapabilityName as CapabilityNameNFC } from "../vocabulary/nfcCapabilities";
export { NFCSDKErrorMsg as NFCErrorMsg, PTNfcSDKError } from "./errors";
export { ModeOfOperation } from "./fields/featureValues";
export { version } from "./version";
